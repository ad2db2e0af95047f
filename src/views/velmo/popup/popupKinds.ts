/*
 * Maps each kind of popup to what it shows, either a question described by data or a component.
 * The questions are spread in first and the remaining kinds follow, and the mapped type makes the
 * compiler reject a kind that has no entry.
 */
import type { ComponentType } from 'react';
import { POPUP_KINDS } from '@/config/game/popups';
import { FailureNotice, ItemNotice, SpinFailureNotice, SuccessNotice } from './notices';
import type { PopupKind, PopupProps } from './popupProps';
import { type Question, questions } from './questions';
import { SessionModal } from './SessionModal';

/** Questions all look alike, so that data describes them. Other kinds have a component each. */
export type PopupContent<Kind extends PopupKind> = Question<Kind> | ComponentType<PopupProps<Kind>>;

export const popupKinds: { readonly [Kind in PopupKind]: PopupContent<Kind> } = {
  ...questions,
  [POPUP_KINDS.success]: SuccessNotice,
  [POPUP_KINDS.failure]: FailureNotice,
  [POPUP_KINDS.spinFailure]: SpinFailureNotice,
  [POPUP_KINDS.itemObtained]: ItemNotice,
  [POPUP_KINDS.sessionExpired]: SessionModal,
};
