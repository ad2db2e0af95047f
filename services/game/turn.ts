import { Refusal } from '../frame/refusal';
import type { Call } from '../frame/service';
import { balanceOf } from '../wallet/balances';
import { type GameCredentials, type GameSession, gameSession } from './access';
import { passTime } from './passingTime';
import { newPlayer, type Player } from './players';

export const refuse = (code: string, message: string) => new Refusal(409, message, { code });

type GameCall = Pick<Call<GameCredentials>, 'books' | 'body' | 'now'>;

interface Turn extends GameSession {
  player: Player;
}

/** Whoever asks, as things stand now; a new player where there was none. */
export function enter({ books, body, now }: GameCall): Turn {
  const session = gameSession({ books, body });
  const player = books.game[session.userId] ?? newPlayer(now);
  books.game[session.userId] = player;
  passTime(player, now);
  return { ...session, player };
}

/** The same for all that takes a character. */
export function play(call: GameCall): Turn {
  const turn = enter(call);
  if (turn.player.beauty.gender) return turn;
  throw refuse('NO_CHARACTER', 'Choose your character first.');
}

export const zibuOf = ({ books }: Pick<Call, 'books'>, userId: string): number =>
  balanceOf(books.wallets, userId, 'zibu').balance;
