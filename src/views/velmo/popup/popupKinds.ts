import type { ComponentType } from 'react';
import { POPUP_KINDS } from '@/config/game/popups';
import { FailureNotice, ItemNotice, SuccessNotice } from './notices';
import type { PopupKind, PopupProps } from './popupProps';
import { SessionModal } from './SessionModal';

/**
 * The component for each kind of popup. Those that ask before a purchase, an upgrade or a fight are
 * still to come.
 */
export const popupKinds: { readonly [Kind in PopupKind]?: ComponentType<PopupProps<Kind>> } = {
  [POPUP_KINDS.success]: SuccessNotice,
  [POPUP_KINDS.failure]: FailureNotice,
  [POPUP_KINDS.itemObtained]: ItemNotice,
  [POPUP_KINDS.sessionExpired]: SessionModal,
};
