import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { fontSize, spacing } from '@/config/theme';
import { showMessage } from '@/helpers/feedback';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { type RootState, useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { useReport } from '@/store/reports';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';
import { GAME_GENDERS } from '@/views/velmo/tables/genders';
import { GenderCard } from './GenderCard';

const SLIDE_MS = 800;
const LIFT_MS = 300;
const LIFT = -30;
const FROM_SIDE = 200;

/** Runs the value from 0 to 1. */
function run(value: Animated.Value, duration: number): void {
  value.setValue(0);
  Animated.timing(value, { toValue: 1, duration, useNativeDriver: true }).start();
}

/** Lets a new player choose a character. This is possible only once. */
export function GenderChoice() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { userId = '', token = '' } = useAppSelector((state) => state.account);
  const [chosen, setChosen] = useState<number>();
  const [slide] = useState(() => new Animated.Value(0));
  const [lift] = useState(() => new Animated.Value(0));
  useEffect(() => run(slide, SLIDE_MS), [slide]);

  useReport('SUCCESS_CHOOSE_CHARACTER', ({ getApiChooseUser: reply }) => {
    if (reply?.success && reply.data.user) return;
    showMessage(dispatch, reply ? reply.message || generalErrorText(t) : t('check_network'));
  });

  const choose = (position: number) => {
    if (position === chosen) return;
    setChosen(position);
    run(lift, LIFT_MS);
  };

  const confirm = (position: number) => {
    // The second press of a double press comes before the screen is covered.
    if (store.getState().statusVelmoReducer.statusLoading) return;
    dispatch(gameActions.chooseCharacter({ userId, token, userGender: position + 1 }));
    dispatch(gameActions.statusShowLoading(true));
  };

  const motionOf = (position: number, id: number) => {
    if (chosen === undefined) {
      const start = id === GAME_GENDERS[0]?.id ? -FROM_SIDE : FROM_SIDE;
      return { translateX: slide.interpolate({ inputRange: [0, 1], outputRange: [start, 0] }) };
    }
    const way = position === chosen ? [0, LIFT] : [LIFT, 0];
    return { translateY: lift.interpolate({ inputRange: [0, 1], outputRange: way }) };
  };

  return (
    <View style={styles.panel}>
      <View accessibilityRole="radiogroup" style={styles.cards}>
        {GAME_GENDERS.map((row, position) => (
          <Animated.View
            key={row.id}
            style={[styles.card, { transform: [motionOf(position, row.id)] }]}
          >
            <GenderCard row={row} isChosen={position === chosen} onPress={() => choose(position)} />
          </Animated.View>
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

const { width, heightW: H } = GAME_METRICS;

const styles = StyleSheet.create({
  panel: { position: 'absolute', top: H / 3, width, height: H / 2 },
  cards: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.side,
    // Room for the chosen card, which moves up.
    paddingTop: -LIFT,
  },
  card: { height: '100%' },
  action: { height: 70, alignItems: 'center', justifyContent: 'center' },
  hint: { fontSize: fontSize.body, lineHeight: 22, textAlign: 'center' },
  confirm: { marginHorizontal: 0.1 * width },
});
