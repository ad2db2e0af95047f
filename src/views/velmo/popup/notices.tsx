/*
 * Renders the popups that report something: a success, a failure, a failed spin and an obtained
 * look. Three of them hand a picture, its share of the width and a text to one shared layout,
 * while the failed spin builds its own because it can have a cancel button. A confirm runs in a
 * fixed order: it closes the popup, deletes the stored result, and only then does what is
 * particular to the notice, such as unlocking or navigating.
 */
import { useNavigation } from '@react-navigation/native';
import type { TFunction } from 'i18next';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { NO_SPINS_CODE } from '@/config/game/gameIds';
import { FIGHT_MARKER } from '@/config/game/popups';
import { spacing } from '@/config/theme';
import { generalErrorText, messageText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { WindowMessage } from '@/views/velmo/components/GameWindow';
import { useGameMetrics } from '@/views/velmo/components/gameLayout';
import successPicture from '@/views/velmo/static/success.png';
import failurePicture from '@/views/velmo/static/warning.png';
import { PopupFrame } from './PopupFrame';
import type { PopupProps } from './popupProps';

interface OutcomeProps {
  picture: ImageSourcePropType;
  /** The width of the picture as a part of the window's. */
  share: number;
  text: string;
  /** Stands below it. */
  details?: string;
  close: () => void;
  afterwards?: () => void;
}

function Outcome({ picture, share, text, details, close, afterwards }: OutcomeProps) {
  const dispatch = useAppDispatch();
  // One number serves both sides, so the picture gets a square box. With a width of 360, a share
  // of 1 / 6 makes it 60 by 60.
  const size = useGameMetrics().width * share;
  const confirm = () => {
    close();
    // No screen needs the result any more.
    dispatch(gameActions.deleteSuccess());
    // Runs last, when the popup is closed and the result deleted. Notices without a follow-up
    // leave it out.
    afterwards?.();
  };
  return (
    <PopupFrame onConfirm={confirm}>
      <Image source={picture} style={[styles.picture, { width: size, height: size }]} />
      <WindowMessage>{text}</WindowMessage>
      {details && <WindowMessage>{details}</WindowMessage>}
    </PopupFrame>
  );
}

/** Why something has failed, as the service says, or that something went wrong. */
const reasonText = (t: TFunction, message: string | undefined): string =>
  message ? messageText(t, message) : generalErrorText(t);

/**
 * The item may be absent here, whereas FailureNotice reads its item directly. Without a message
 * there is no second line.
 */
export function SuccessNotice({ popup: { item }, close }: PopupProps<'SUCCESS'>) {
  const { t } = useTranslation();
  return (
    <Outcome
      picture={successPicture}
      share={1 / 6}
      text={t('SUCCESS')}
      details={item?.message}
      close={close}
    />
  );
}

export function FailureNotice({ popup: { item, nameType }, close }: PopupProps<'FAILURE'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const afterwards = () => {
    // Only a failure that carries this marker releases the lock. The others leave it as it is,
    // since their requests are not the ones that lock the game.
    if (nameType === FIGHT_MARKER) dispatch(gameActions.lockAction(false));
  };
  return (
    <Outcome
      picture={failurePicture}
      share={1 / 5}
      text={reasonText(t, item.message)}
      close={close}
      afterwards={afterwards}
    />
  );
}

/** Without spins there is still the workout, to which the confirm button leads. */
export function SpinFailureNotice({ popup: { param }, close }: PopupProps<'SPIN_FAILURE'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  // This one comparison decides three things: whether onCancel is passed, whether the workout is
  // suggested and whether the confirm button navigates.
  const hasNoSpins = param.code === NO_SPINS_CODE;
  const confirm = () => {
    close();
    dispatch(gameActions.deleteSuccess());
    if (hasNoSpins) navigate('ActivityScreen');
  };
  return (
    <PopupFrame onConfirm={confirm} onCancel={hasNoSpins ? close : undefined}>
      <WindowMessage>{reasonText(t, param.message)}</WindowMessage>
      {hasNoSpins && <WindowMessage>Do a workout while you wait for new spins?</WindowMessage>}
    </PopupFrame>
  );
}

/** Shows the look that a beauty box held. */
export function ItemNotice({ popup: { item }, close }: PopupProps<'ITEM_OBTAINED'>) {
  // The picture comes with the item instead of from the bundled ones, and at a third of the width
  // it is twice as wide as that of a success.
  return (
    <Outcome
      picture={item.imageUrl}
      share={1 / 3}
      text={`You got a new look: ${item.name}`}
      close={close}
    />
  );
}

const styles = StyleSheet.create({
  picture: { marginBottom: spacing.small, resizeMode: 'contain' },
});
