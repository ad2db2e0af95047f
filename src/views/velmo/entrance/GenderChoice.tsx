import { useState } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { sizedStyles } from '@/components/sizedStyles';
import { fontSize, spacing } from '@/config/theme';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { AnimatedView } from '@/platform/AnimatedView';
import { type AnimatedStyle, EASE_IN_OUT, type Motion } from '@/platform/motion';
import { type RootState, useAppDispatch } from '@/store';
import { useActionListener } from '@/store/actionListeners';
import { showMessage } from '@/store/feedback';
import { gameActions } from '@/store/game/gameActions';
import { useSession } from '@/store/useSession';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { GAME_GENDERS } from '@/views/velmo/tables/genders';
import { GenderCard } from './GenderCard';

const moving = (from: AnimatedStyle, to: AnimatedStyle, ms: number): Motion => ({
  steps: [{ from, to, ms, easing: EASE_IN_OUT }],
});

const comingFromStart = moving({ translateX: -200 }, {}, 800);
const comingFromEnd = moving({ translateX: 200 }, {}, 800);

const LIFTED = { translateY: -30 };
const rising = moving({}, LIFTED, 300);
const sinking = moving(LIFTED, {}, 300);

/** Lets a new player choose a character. This is possible only once. */
export function GenderChoice() {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { userId, token } = useSession();
  const [chosen, setChosen] = useState<number>();

  useActionListener('SUCCESS_CHOOSE_CHARACTER', ({ getApiChooseUser: reply }) => {
    if (reply?.success && reply.data.user) return;
    showMessage(dispatch, reply ? reply.message || generalErrorText(t) : t('check_network'));
  });

  const confirm = (position: number) => {
    // The second press of a double press comes before the busy overlay.
    if (store.getState().statusVelmoReducer.statusLoading) return;
    dispatch(gameActions.chooseCharacter({ userId, token, userGender: position + 1 }));
    dispatch(gameActions.statusShowLoading(true));
  };

  const motionOf = (position: number) => {
    if (chosen === undefined) return position === 0 ? comingFromStart : comingFromEnd;
    return position === chosen ? rising : sinking;
  };

  return (
    <View style={styles.panel}>
      <View accessibilityRole="radiogroup" style={styles.cards}>
        {GAME_GENDERS.map((row, position) => (
          <AnimatedView key={row.id} motion={motionOf(position)} style={styles.card}>
            <GenderCard
              row={row}
              isChosen={position === chosen}
              onPress={() => setChosen(position)}
            />
          </AnimatedView>
        ))}
      </View>
      <View style={styles.action}>
        {chosen === undefined ? (
          <AppText style={styles.hint}>
            {'Choose your character.\nYou can do so only once.'}
          </AppText>
        ) : (
          <AppButton
            title="Start the game"
            type={BUTTON_TYPE.submit}
            size="page"
            onPress={() => confirm(chosen)}
            bgStyle={styles.confirm}
            testID="confirmGender"
          />
        )}
      </View>
    </View>
  );
}

const stylesFor = sizedStyles(({ width, heightW }: GameMetrics) => ({
  panel: { position: 'absolute', top: heightW / 3, width, height: heightW / 2 },
  cards: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.side,
    // Room for the chosen card, which moves up.
    paddingTop: -LIFTED.translateY,
  },
  card: { height: '100%' },
  action: { height: 70, alignItems: 'center', justifyContent: 'center' },
  hint: { fontSize: fontSize.body, lineHeight: 22, textAlign: 'center' },
  confirm: { marginHorizontal: 0.1 * width },
}));
