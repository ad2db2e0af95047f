import { createElement } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { PopupFrame } from './PopupFrame';
import { type PopupContent, popupKinds } from './popupKinds';
import type { PopupKind, PopupProps } from './popupProps';
import { QuestionPopup } from './QuestionPopup';

/** The popup for questions and results of the game. */
export default function GameActionPopup() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector((state) => state.statusVelmoReducer.statusPopup);
  const content = useAppSelector((state) => state.statusVelmoReducer.dataPopup.data);
  const outcome = useAppSelector((state) => state.statusVelmoReducer.showModalStatus);

  // A result that arrives while the popup is open is shown after it.
  const popup = isOpen ? content : outcome;
  const close = () =>
    dispatch(isOpen ? gameActions.statusPopupNoti() : gameActions.showModalStatus());

  const unknown = <PopupFrame onConfirm={close} onCancel={close} />;
  return popup?.type ? (drawn(popup.type, { popup, close }) ?? unknown) : unknown;
}

function drawn<Kind extends PopupKind>(kind: Kind, props: PopupProps<Kind>) {
  const content: PopupContent<Kind> | undefined = popupKinds[kind];
  if (!content) return undefined;
  return 'request' in content ? (
    <QuestionPopup {...props} question={content} />
  ) : (
    createElement(content, props)
  );
}
