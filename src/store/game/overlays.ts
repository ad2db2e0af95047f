import type { Refused } from '@/api/contract/route';
import type { PHONE_CODE_OVERLAY, PHONE_VERIFY_OVERLAY } from '@/config/game/gameOverlayNames';
import type { FIGHT_MARKER, POPUP_KINDS, PurchaseKind } from '@/config/game/popups';
import type { BeautyPartRow, WornItem } from './content';

type Kinds = typeof POPUP_KINDS;

/** What the confirm popup shows and, when confirmed, carries out. */
export type GamePopup =
  | { type: PurchaseKind; quantity: number }
  | { type: Kinds['upgradeBuilding' | 'startActivity']; param: number }
  | { type: Kinds['upgradeItem']; param: WornItem & { indexItem: number } }
  | { type: Kinds['repairItem']; param: WornItem }
  | { type: Kinds['match']; param: string }
  | { type: Kinds['itemObtained']; item: BeautyPartRow }
  | { type: Kinds['failure']; item: Partial<Refused>; nameType?: typeof FIGHT_MARKER }
  | { type: Kinds['spinFailure']; param: Partial<Refused>; status: true }
  | {
      type: Kinds['energyOffer' | 'spinOffer' | 'cancelActivity' | 'success' | 'sessionExpired'];
    };

/** The overlays that have a flag of their own name. */
export type GameOverlay = typeof PHONE_VERIFY_OVERLAY | typeof PHONE_CODE_OVERLAY;

/**
 * Opens overlays by their flags: a name alone turns its flag around; otherwise `name` takes `data`,
 * and the flags to close go down in the same step.
 */
export type ShowScreenPayload =
  | GameOverlay
  | {
      name?: GameOverlay;
      data?: unknown;
      close?: GameOverlay;
      closeList?: readonly GameOverlay[];
    };
