import type { GameAbility, MatchData } from '@/api/contract/gameRecords';
import { ABILITIES } from '@/config/game/gameIds';

/** The sum of all abilities. */
const strengthOf = (ability: GameAbility): number =>
  ABILITIES.reduce((sum, name) => sum + ability[name], 0);

/**
 * There is one round for each ability. The others count in it too, so that players who have raised
 * only one ability can still win. The two numbers of a round add up to 100; at 50 to 50 the user
 * wins it, and two rounds win the fight.
 */
export function fight(
  mine: GameAbility,
  theirs: GameAbility,
  random: () => number,
): MatchData['result']['rounds'] {
  // On a bad day a fighter is half as strong as usual, on a good day half as strong again.
  const force = (fighter: GameAbility, name: (typeof ABILITIES)[number]) =>
    (strengthOf(fighter) + fighter[name]) * (0.5 + random());

  const user = ABILITIES.map((name) => {
    const own = force(mine, name);
    return Math.round((100 * own) / (own + force(theirs, name)));
  });
  const won = user.filter((share) => share >= 50).length;
  return { win: won >= 2, user, opponent: user.map((share) => 100 - share) };
}
