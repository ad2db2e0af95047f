import { useState } from 'react';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import type { Ability } from '@/config/game/gameIds';
import { colors, fontWeight } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch, useAppSelector } from '@/store';
import { gameActions } from '@/store/game/gameActions';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GameModal } from '@/views/velmo/components/GameModal';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';
import { ModalHeader } from '@/views/velmo/components/ModalHeader';
import decrease from '@/views/velmo/static/spin/decreaseBtn.png';
import decreaseDisabled from '@/views/velmo/static/spin/disable_decrease.png';
import increaseDisabled from '@/views/velmo/static/spin/disable_increase.png';
import increase from '@/views/velmo/static/spin/increaseBtn.png';
import { type AbilityRow, GAME_ABILITIES } from '@/views/velmo/tables/abilities';
import { HOME_MODALS, type HomeModalProps } from './homeModals';

const NOTHING_CHOSEN: Readonly<Record<Ability, number>> = { power: 0, agility: 0, intelligence: 0 };

/** The window in which the player shares out free points among the abilities. */
export function AbilityPointsModal({ status, handle }: HomeModalProps) {
  const metrics = useGameMetrics();
  const styles = stylesFor(metrics);
  const dispatch = useAppDispatch();
  const {
    id = '',
    gameToken = '',
    exp,
  } = useAppSelector((state) => state.userVelmoReducer.userPellgrove);
  const [chosen, setChosen] = useState(NOTHING_CHOSEN);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const sum = chosen.power + chosen.agility + chosen.intelligence;
  const remaining = (exp?.free ?? 0) - sum;

  const close = (confirmed: boolean) => {
    setIsConfirmed(confirmed);
    handle(HOME_MODALS.ability);
  };
  const send = () => {
    if (!isConfirmed) return;
    setIsConfirmed(false);
    setChosen(NOTHING_CHOSEN);
    dispatch(gameActions.statusShowLoading(true));
    dispatch(
      gameActions.upgradesAbility({
        userId: id,
        gameToken,
        abilityPower: chosen.power,
        abilityAgility: chosen.agility,
        abilityIntelligence: chosen.intelligence,
      }),
    );
  };

  return (
    <GameModal visible={status} onClose={() => close(false)} onHidden={send} style={styles.panel}>
      <ModalHeader title="Abilities" height={60} fontSize={20} />
      <View style={styles.body}>
        {GAME_ABILITIES.map((row) => (
          <AbilityLine
            key={row.id}
            row={row}
            count={chosen[row.name]}
            canIncrease={remaining > 0}
            onChange={(count) => setChosen({ ...chosen, [row.name]: count })}
          />
        ))}
        <View style={styles.row}>
          <AppText style={styles.text}>Points left</AppText>
          <View style={styles.remaining}>
            <AppText
              accessibilityLabel={`Points left: ${remaining}`}
              accessibilityLiveRegion="polite"
              style={styles.text}
            >
              {` ${remaining} `}
            </AppText>
          </View>
        </View>
      </View>
      <View style={styles.footer}>
        <GameButton
          // After a refresh, the player may have fewer points than were chosen.
          disabled={sum === 0 || remaining < 0}
          onPress={() => close(true)}
          width={metrics.width / 3.5}
          height={40}
        >
          OK
        </GameButton>
      </View>
    </GameModal>
  );
}

interface AbilityLineProps {
  row: AbilityRow;
  /** The points that the player wants to add. */
  count: number;
  canIncrease: boolean;
  onChange: (count: number) => void;
}

function AbilityLine({ row, count, canIncrease, onChange }: AbilityLineProps) {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  const { title, imageUrl, name, secondName } = row;
  const ability = useAppSelector((state) => state.userVelmoReducer.userPellgrove.ability);
  const base = (ability?.[name] ?? 0) - (ability?.[secondName] ?? 0);
  return (
    <View style={styles.row}>
      <View style={styles.column}>
        <Image source={imageUrl} style={styles.icon} />
        <AppText style={styles.text}>{title}</AppText>
      </View>
      <View
        accessible
        accessibilityLabel={`${name}: ${base + count}`}
        accessibilityLiveRegion="polite"
        style={[styles.column, styles.centered]}
      >
        <AppText style={styles.text}>{base}</AppText>
        <AppText style={[styles.text, styles.arrow]}>→</AppText>
        <AppText style={[styles.text, count > 0 && styles.raised]}>{base + count}</AppText>
      </View>
      <View style={[styles.column, styles.steps]}>
        <Step
          label={`${t('spoken.less')} ${name}`}
          picture={count > 0 ? decrease : decreaseDisabled}
          disabled={count === 0}
          onPress={() => onChange(count - 1)}
        />
        <AppText style={styles.text}>{count}</AppText>
        <Step
          label={`${t('spoken.more')} ${name}`}
          picture={canIncrease ? increase : increaseDisabled}
          disabled={!canIncrease}
          onPress={() => onChange(count + 1)}
        />
      </View>
    </View>
  );
}

interface StepProps {
  label: string;
  picture: ImageSourcePropType;
  disabled: boolean;
  onPress: () => void;
}

const Step = ({ label, picture, disabled, onPress }: StepProps) => {
  const styles = stylesFor(useGameMetrics());
  return (
    <PressArea
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={styles.stepArea}
    >
      <Image source={picture} style={styles.step} />
    </PressArea>
  );
};

const LINE = 50;

const STEP_GAP = 7;

const stylesFor = sizedStyles(({ width }: GameMetrics) => {
  const stepSize = width / 20;
  // Lower than a line, also on an unfolded phone.
  const icon = Math.min(width / 12, 36);
  return {
    panel: { height: 320, padding: 0, alignItems: 'center', overflow: 'hidden' },
    body: { width: 0.9 * width - 25, height: 4 * LINE },
    row: {
      height: LINE,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    column: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    centered: { justifyContent: 'center' },
    steps: { justifyContent: 'flex-end' },
    icon: { width: icon, height: icon, marginEnd: 5 },
    text: { fontSize: 15 },
    arrow: { marginHorizontal: 5 },
    raised: { color: colors.action, fontWeight: fontWeight.strong },
    stepArea: { minWidth: stepSize + 2 * STEP_GAP, minHeight: LINE },
    step: { width: stepSize, height: stepSize },
    remaining: {
      minWidth: icon + 5,
      height: icon + 5,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 5,
      backgroundColor: colors.raised,
    },
    footer: {
      alignSelf: 'stretch',
      height: 60,
      alignItems: 'center',
      justifyContent: 'center',
      borderTopWidth: 1,
      borderTopColor: colors.line,
    },
  };
});
