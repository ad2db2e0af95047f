import { NO_SPINS_CODE } from '@/config/game/gameIds';
import type { Call } from '../server/service';
import type { Player } from '../state';
import { balanceOf } from '../wallet/balances';
import { HOUSE, move } from '../wallet/ledger';
import { toMillionths } from '../wallet/millionths';
import { refuse } from './refuse';

export function spend(player: Player, balance: 'dol' | 'energy', amount: number): void {
  const { code, name } = {
    dol: { code: 'TOO_LITTLE_DOL', name: 'Dol' },
    energy: { code: 'TOO_LITTLE_ENERGY', name: 'energy' },
  }[balance];
  if (player[balance] < amount) throw refuse(code, `You need ${amount} ${name} for this.`);
  player[balance] -= amount;
}

/** Takes free spins before bought ones, because free ones come back. */
export function spendSpins(player: Player, spins: number): void {
  const { spin, spinItem } = player;
  const held = spin + spinItem.extraSpin;
  if (held === 0) throw refuse(NO_SPINS_CODE, 'You have no spins left.');
  if (held < spins) throw refuse('TOO_FEW_SPINS', `You need ${spins} spins for this.`);
  player.spin = Math.max(0, spin - spins);
  spinItem.extraSpin -= Math.max(0, spins - spin);
}

export const zibuOf = ({ state }: Pick<Call, 'state'>, userId: string): number =>
  balanceOf(state.wallets, userId, 'zibu').balance;

/** Zibu is paid from the user's wallet, whose history then shows `memo`. */
export function spendZibu(
  call: Pick<Call, 'state' | 'now'>,
  userId: string,
  amount: number,
  memo: string,
): void {
  if (zibuOf(call, userId) < amount) {
    throw refuse('TOO_LITTLE_ZIBU', `You need ${amount} Zibu for this.`);
  }
  move(call.state.wallets, {
    type: 'fee',
    kind: 'zibu',
    amount: toMillionths(amount),
    from: userId,
    to: HOUSE,
    memo,
    at: call.now,
  });
}
