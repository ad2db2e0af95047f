import type { GamePopup } from '@/store/game/overlays';

export type PopupKind = GamePopup['type'];

/** The content of the popup, by its kind. */
type PopupOf = { [Kind in PopupKind]: GamePopup & { type: Kind } };

export interface PopupProps<Kind extends PopupKind = PopupKind> {
  popup: PopupOf[Kind];
  /** To be called before the press takes effect. */
  close: () => void;
}
