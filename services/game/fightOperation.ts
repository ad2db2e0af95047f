/*
 * Plays a whole fight in one request: finds the rival, takes the cost, rolls the rounds and books
 * the outcome on the player. Refusals for a missing rival or an obstacle come before anything is
 * spent. Rivals are only read; a real user who is fought loses and gains nothing.
 */
import { gameRoutes } from '@/api/contract/gameRoutes';
import { FIGHT_POINTS_LOST, FIGHT_POINTS_WON, FIGHT_SPINS } from '@/config/game/gameConstants';
import { ANY_RIVAL, HISTORY_CURRENCY_KIND } from '@/config/game/gameIds';
import { fightObstacle } from '@/rules/fightRules';
import { fightCost, fightReward } from '@/rules/gameRules';
import { on } from '../server/service';
import type { Player } from '../state';
import { pick } from './chance';
import { abilityOf } from './character';
import { contenders, matchingRival } from './contenders';
import { fight } from './fight';
import { changeRank } from './growth';
import { addHistoryRecord } from './players';
import { refuse } from './refuse';
import { playerWithCharacter } from './signedInPlayer';
import { spend, spendSpins } from './spending';

/** After a lost fight one item loses a fifth of its condition, unless a shield is active. */
function damage({ items, spinItem }: Player, now: number, random: () => number) {
  // Leaving out items at 0 keeps the condition from going negative. The empty list has to be
  // caught before `pick`, which throws on it.
  const useful = items.filter(({ fightValue }) => fightValue > 0);
  if (spinItem.shieldTime > now || useful.length === 0) return undefined;
  const item = pick(useful, random);
  item.fightValue -= 1;
  return item;
}

export const match = on(gameRoutes.match, (call) => {
  const { random, now, state, body } = call;
  const { userId, player } = playerWithCharacter(call);
  // Taken before any damage, so wear from this fight counts only from the next one.
  const mine = abilityOf(player);
  const others = contenders(state.game).filter(({ id }) => id !== userId);
  const anybody = body.matchId === ANY_RIVAL;
  const rival = anybody
    ? matchingRival(others, player.rank, random)
    : others.find(({ id }) => id === body.matchId);
  if (!rival) throw refuse('NO_SUCH_RIVAL', 'This rival is not there any more.');

  const obstacle = fightObstacle(player, !anybody);
  if (obstacle) throw refuse(obstacle.code, obstacle.message);
  // Fighting a rival from the leaderboard takes no spins; looking for one does.
  if (anybody) spendSpins(player, FIGHT_SPINS);
  // The cost, like the reward below, goes by the rank held before the fight changes it.
  spend(player, 'energy', fightCost(player.rank.level));

  const rounds = fight(mine, rival.ability, random);
  const damagedItem = rounds.win ? undefined : damage(player, now, random);
  const reward = rounds.win ? fightReward(player.rank.level) : 0;
  // The difference works only for a loss, which never changes the level: 3 points held and 10 lost
  // leave 0, so -3 is recorded. After a win the points may have rolled over into the next rank, so
  // the fixed number is used.
  const held = player.rank.points;
  player.dol += reward;
  player.rank = changeRank(player.rank, rounds.win ? FIGHT_POINTS_WON : FIGHT_POINTS_LOST);
  // A player with fewer points than a lost fight costs loses only those.
  const points = rounds.win ? FIGHT_POINTS_WON : player.rank.points - held;
  addHistoryRecord(player, {
    kind: rounds.win ? HISTORY_CURRENCY_KIND : 'Fight',
    detail: `${rounds.win ? 'Won against' : 'Lost to'} ${rival.id}`,
    reward: { itemId: damagedItem?.id, amount: reward },
    change: points,
  });

  const { id, items, beauty, ability } = rival;
  // Read only now, since `rank` has been replaced and the balances have changed.
  const { dol, energy, spin, spinItem, rank } = player;
  return {
    success: true,
    message: rounds.win ? `You won the fight and ${reward} Dol.` : 'You lost the fight.',
    data: {
      rival: { id, name: id, items, beauty, ability },
      user: { dol, energy, spin, spinItem, rank, items: player.items, ability: abilityOf(player) },
      result: { rounds, damagedItem, points, reward },
    },
  };
});
