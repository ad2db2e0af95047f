import type { Call } from '../server/service';
import type { Player } from '../state';
import { type GameCredentials, type GameSession, gameSession } from './gameSession';
import { newPlayer } from './players';
import { applyRefills } from './refills';
import { refuse } from './refuse';

type GameCall = Pick<Call<GameCredentials>, 'state' | 'body' | 'now'>;

interface SignedInPlayer extends GameSession {
  player: Player;
}

/** The player who sent the request, with the energy and spins that have come back by now. */
export function signedInPlayer({ state, body, now }: GameCall): SignedInPlayer {
  const session = gameSession({ state, body });
  const player = state.game[session.userId] ?? newPlayer(now);
  state.game[session.userId] = player;
  applyRefills(player, now);
  return { ...session, player };
}

/** The same, for operations that need a character. */
export function playerWithCharacter(call: GameCall): SignedInPlayer {
  const signedIn = signedInPlayer(call);
  if (signedIn.player.beauty.gender) return signedIn;
  throw refuse('NO_CHARACTER', 'Choose your character first.');
}
