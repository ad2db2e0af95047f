/*
 * Answers the game's request for the lands of the signed-in user, all on one page. Each holding is
 * turned into ready-made texts: its shares by kind, the position of its tile and the time of
 * purchase.
 */
import { type GameLandRecord, gameLandsRoute } from '@/api/contract/landRoutes';
import { tileCorner } from '@/rules/tiles';
import { signedIn } from '../accounts/authentication';
import { on } from '../server/service';
import type { Holding } from '../state';
import { findTile, landsOf, sharesOf } from './lands';

/**
 * The sign becomes a letter: -33.5 with N and S gives `33.5000° S`. Zero takes the first letter.
 */
const degrees = (value: number, [above, below]: readonly [string, string]) =>
  `${Math.abs(value).toFixed(4)}° ${value < 0 ? below : above}`;

function positionOf(quadKey: string): string {
  const { latitude, longitude } = tileCorner(findTile(quadKey));
  return `${degrees(latitude, ['N', 'S'])}, ${degrees(longitude, ['E', 'W'])}`;
}

/**
 * Gives undefined for none, so no label says "0 premium".
 */
const counted = (count: number, what: string) => (count > 0 ? `${count} ${what}` : undefined);

function record(quadKey: string, holding: Holding): GameLandRecord {
  const { standard, standardCoupon, lbLand, bought } = holding;
  return {
    landId: quadKey,
    rowTitle: `Land ${quadKey}`,
    landCode: quadKey,
    landLabel: `Shares: ${sharesOf(holding)}`,
    labelNote1: counted(standard, 'standard'),
    labelNote2: counted(standardCoupon, 'by coupon'),
    labelNote3: counted(lbLand, 'premium'),
    landDetail: positionOf(quadKey),
    landDate: new Date(bought).toISOString(),
  };
}

/** The game lists the user's lands too, the newest first. */
export const gameLands = on(gameLandsRoute, (call) => {
  const { userId } = signedIn(call).user;
  // `toSorted` sorts a copy, so the list from `landsOf` keeps its order.
  const landList = landsOf(call.state.lands, userId)
    .toSorted(([, one], [, other]) => other.bought - one.bought)
    .map(([quadKey, holding]) => record(quadKey, holding));
  return { success: true, landPage: { landTotal: landList.length, landList } };
});
