import { useState } from 'react';
import { Image, View } from 'react-native';
import { sizedStyles } from '@/components/sizedStyles';
import { POPUP_KINDS } from '@/config/game/popups';
import { fontWeight, spacing } from '@/config/theme';
import { formatNumber } from '@/helpers/numbers';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { WindowMessage } from '@/views/velmo/components/GameWindow';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { PopupFrame } from './PopupFrame';
import type { PopupKind, PopupProps } from './popupProps';
import { CURRENCIES, type Price, type Question } from './questions';

interface QuestionPopupProps<Kind extends PopupKind> extends PopupProps<Kind> {
  question: Question<Kind>;
}

/** Asks, and sends the request once the window has gone. */
export function QuestionPopup<Kind extends PopupKind>(props: QuestionPopupProps<Kind>) {
  const { question, popup, close } = props;
  const dispatch = useAppDispatch();
  const player = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  const credentials = useAppSelector((state) => state.userVelmoReducer.dataUser);
  const [answer, setAnswer] = useState<'confirmed' | 'cancelled'>();
  const price = question.price?.(popup, player);

  const send = async () => {
    if (!question.isOffer) dispatch(gameActions.statusShowLoading(true));
    if (question.locks) dispatch(gameActions.lockAction(true));
    try {
      if (!credentials) throw new Error('Nobody is signed in.');
      dispatch(await question.request(popup, credentials, player));
    } catch {
      dispatch(gameActions.statusShowLoading(false));
      dispatch(gameActions.lockAction(false));
      dispatch(gameActions.showModalStatus({ type: POPUP_KINDS.failure, item: {} }));
    }
  };
  const leave = () => {
    close();
    if (answer === 'confirmed') send();
  };

  return (
    <PopupFrame
      visible={!answer}
      onHidden={leave}
      onConfirm={() => setAnswer('confirmed')}
      onCancel={question.isOffer ? undefined : () => setAnswer('cancelled')}
      isConfirmDisabled={
        question.needsPrice && price && (player[price.currency] ?? 0) < price.amount
      }
    >
      <WindowMessage>{question.text}</WindowMessage>
      {price && <PriceRow {...price} />}
    </PopupFrame>
  );
}

const PriceRow = ({ amount, currency }: Price) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <View accessible style={styles.price}>
      <WindowMessage>Price:</WindowMessage>
      <WindowMessage style={styles.amount}>{formatNumber(amount, 6)}</WindowMessage>
      <Image
        source={CURRENCIES[currency].icon}
        accessibilityLabel={CURRENCIES[currency].name}
        style={styles.icon}
      />
    </View>
  );
};

const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  price: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.small,
    marginTop: spacing.small,
  },
  amount: { fontWeight: fontWeight.strong },
  icon: { width: width / 10, height: width / 10, resizeMode: 'contain' },
}));
