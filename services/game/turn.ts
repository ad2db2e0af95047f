import type { GameHistoryRecord } from '@/api/contract/gameRecords';
import { NO_SPINS_CODE } from '@/config/game/gameIds';
import { Refusal } from '../server/refusal';
import type { Call } from '../server/service';
import type { Player } from '../state';
import { balanceOf } from '../wallet/balances';
import { HOUSE, move } from '../wallet/ledger';
import { toMillionths } from '../wallet/millionths';
import { type GameCredentials, type GameSession, gameSession } from './access';
import { passTime } from './passingTime';
import { newPlayer } from './players';

export const refuse = (code: string, message: string) => new Refusal(409, message, { code });

type GameCall = Pick<Call<GameCredentials>, 'state' | 'body' | 'now'>;

interface Turn extends GameSession {
  player: Player;
}

/** The signed-in user's player, with the energy and spins that have come back by now. */
export function enter({ state, body, now }: GameCall): Turn {
  const session = gameSession({ state, body });
  const player = state.game[session.userId] ?? newPlayer(now);
  state.game[session.userId] = player;
  passTime(player, now);
  return { ...session, player };
}

/** The same, for operations that need a character. */
export function play(call: GameCall): Turn {
  const turn = enter(call);
  if (turn.player.beauty.gender) return turn;
  throw refuse('NO_CHARACTER', 'Choose your character first.');
}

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

const LONGEST_HISTORY = 100;

export function remember({ history }: Player, record: GameHistoryRecord): void {
  history.unshift(record);
  history.splice(LONGEST_HISTORY);
}
