import type { ComponentType } from 'react';
import { POPUP_KINDS } from '@/config/game/popups';
import { FailureNotice, ItemNotice, SuccessNotice } from './notices';
import type { PopupKind, PopupProps } from './popupProps';
import { SessionModal } from './SessionModal';

/** The popups by their kinds. The questions before a purchase, an upgrade or a fight join them here. */
export const popupKinds: { readonly [Kind in PopupKind]?: ComponentType<PopupProps<Kind>> } = {
  [POPUP_KINDS.success]: SuccessNotice,
  [POPUP_KINDS.failure]: FailureNotice,
  [POPUP_KINDS.itemObtained]: ItemNotice,
  [POPUP_KINDS.sessionExpired]: SessionModal,
};
