import type { Refused } from '@/api/contract/route';
import type { PHONE_CODE_OVERLAY, PHONE_VERIFY_OVERLAY } from '@/config/game/gameOverlayNames';
import type { FIGHT_MARKER, POPUP_KINDS, PurchaseKind } from '@/config/game/popups';
import type { BeautyPartRow, WornItem } from './content';

/** Why the service has refused a request, as far as it says so. */
type Reason = Partial<Omit<Refused, 'success'>>;

type Kinds = typeof POPUP_KINDS;

/** What the popup shows, and what it sends when the user confirms. */
export type GamePopup =
  | { type: PurchaseKind; quantity: number }
  | { type: Kinds['upgradeBuilding' | 'startActivity']; param: number }
  | { type: Kinds['upgradeItem']; param: WornItem & { indexItem: number } }
  | { type: Kinds['repairItem']; param: WornItem }
  | { type: Kinds['match']; param: string }
  | { type: Kinds['itemObtained']; item: BeautyPartRow }
  | { type: Kinds['failure']; item: Reason; nameType?: typeof FIGHT_MARKER }
  | { type: Kinds['spinFailure']; param: Reason; status: true }
  /** `item` is the service's answer, which says what the player has got. */
  | { type: Kinds['success']; item?: { message?: string } }
  | { type: Kinds['energyOffer' | 'spinOffer' | 'cancelActivity' | 'sessionExpired'] };

/** The overlays that are opened by name. */
export type GameOverlay = typeof PHONE_VERIFY_OVERLAY | typeof PHONE_CODE_OVERLAY;

/** What the screen for the phone number hands to the one for its code. */
export interface PhoneCodeNavData {
  verificationId: string;
  /** In its international form. */
  formatPhoneNumber: string;
  countryCode: string;
}

/**
 * A name alone opens a closed overlay and closes an open one. The longer form opens `name` with its
 * `data`, and closes others in the same step.
 */
export type ShowScreenPayload =
  | GameOverlay
  | {
      name?: GameOverlay;
      data?: PhoneCodeNavData;
      close?: GameOverlay;
      closeList?: readonly GameOverlay[];
    };
