import { gameRoutes } from '@/api/contract/gameRoutes';
import { SPIN_COUNTS } from '@/config/game/gameIds';
import { on } from '../server/service';
import { stopReel, takePrize } from './reel';
import { refuse } from './refuse';
import { playerWithCharacter } from './signedInPlayer';
import { spendSpins } from './spending';

/** However many spins are played, the reel stops once and gives its prize once for each. */
export const spin = on(gameRoutes.spin, (call) => {
  const { player } = playerWithCharacter(call);
  const spins = SPIN_COUNTS.find((count) => count === call.body.qtySpin);
  if (!spins) throw refuse('WRONG_QUANTITY', `Choose ${SPIN_COUNTS.join(', ')} spins.`);
  spendSpins(player, spins);
  const number = stopReel(call.random);
  const text = takePrize(player, number, spins, call.now);
  const { spin, spinItem, dol, exp, energy } = player;
  return {
    success: true,
    message: `Your last spin: ${text}`,
    data: { spin, spinItem, dol, exp, energy, result: { number, text } },
  };
});
