import type { GamePopup } from '@/store/game/overlays';

export type PopupKind = GamePopup['type'];

/** What the popup of each kind carries. */
type PopupOf = { [Kind in PopupKind]: GamePopup & { type: Kind } };

export interface PopupProps<Kind extends PopupKind = PopupKind> {
  popup: PopupOf[Kind];
  /** A press closes the popup first; then it has its effect. */
  close: () => void;
}
