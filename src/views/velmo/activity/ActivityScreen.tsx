import { Image, View } from 'react-native';
import { sizedStyles } from '@/components/sizedStyles';
import { ACTIVITY_DURATION_MS } from '@/config/game/gameConstants';
import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { timeOfActivity } from '@/rules/activityRules';
import { CornerBadge } from '@/views/velmo/components/CornerBadge';
import { ACTIVITY_COUNTDOWN, Countdown } from '@/views/velmo/components/Countdown';
import { GameButton } from '@/views/velmo/components/GameButton';
import { GamePage, GameStage } from '@/views/velmo/components/GamePage';
import { type GameMetrics, useGameMetrics, W_BTN } from '@/views/velmo/components/gameLayout';
import { ReadyIn } from '@/views/velmo/components/ReadyIn';
import { GameHeader } from '@/views/velmo/header/GameHeader';
import startsLeft from '@/views/velmo/static/Activities/icon-limit.png';
import { ActivityParams } from './ActivityParams';
import { type Activity, useActivity } from './useActivity';

/** A workout of ten minutes, which costs energy and is rewarded at its end. */
export default function ActivityScreen() {
  const styles = stylesFor(useGameMetrics());
  const activity = useActivity();
  return (
    <GamePage header={<GameHeader name={GAME_SCREEN_NAMES.activity} />} scenery="hills">
      <GameStage style={styles.body}>
        <ActivityPicture {...activity} />
        <ActivityParams player={activity.player} />
        <ActivityButton {...activity} />
      </GameStage>
    </GamePage>
  );
}

function ActivityPicture({ entry, phase, player }: Activity) {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  return (
    <View style={[styles.frame, styles[phase]]}>
      <Image accessibilityLabel={entry?.name} source={entry?.imageUrl} style={styles.picture} />
      {player.activity && (
        <CornerBadge
          icon={startsLeft}
          figure={player.activity.limit}
          label={t('spoken.startsLeft', { number: player.activity.limit })}
          style={styles.badge}
        />
      )}
    </View>
  );
}

function ActivityButton({ entry, phase, player, obstacle, start, cancel, claim }: Activity) {
  const styles = stylesFor(useGameMetrics());
  const { t } = useTranslation();
  if (phase === 'finished') return <GameButton onPress={claim}>{t('RECEIVE')}</GameButton>;
  if (phase === 'idle') {
    return (
      <>
        {obstacle && (
          <ReadyIn
            reason={obstacle.message}
            time={timeOfActivity(player)}
            size="small"
            tone="coin"
            style={styles.obstacle}
          />
        )}
        <GameButton disabled={!start} onPress={start}>
          {t('START')}
        </GameButton>
      </>
    );
  }
  return (
    <GameButton cancel width={W_BTN + 2 * spacing.block} onPress={cancel}>
      {t('CANCEL')}
      {/* The mark keeps the time together, which begins with a digit and would be torn apart in Arabic. */}
      {'  \u200e'}
      <Countdown
        startTime={player.activity?.startTime ?? 0}
        item={{ id: entry?.id, name: entry?.name, time: ACTIVITY_DURATION_MS }}
        name={ACTIVITY_COUNTDOWN}
      />
    </GameButton>
  );
}

const stylesFor = sizedStyles(({ width }: GameMetrics) => {
  const pictureWidth = width - 2 * spacing.side;
  return {
    body: { alignItems: 'center', paddingVertical: 20 },
    frame: {
      width: pictureWidth,
      // On a low window the picture loses its edges, so that the button stays in sight.
      flexGrow: 1,
      height: 150,
      maxHeight: pictureWidth / 1.4543325526932085,
      borderWidth: 2,
      borderRadius: radius.card,
      overflow: 'hidden',
    },
    idle: { borderColor: colors.line },
    running: { borderColor: colors.action },
    finished: { borderColor: colors.coin },
    picture: { width: '100%', height: '100%' },
    obstacle: {
      marginBottom: spacing.block,
      paddingHorizontal: spacing.side,
      textAlign: 'center',
    },
    badge: { top: spacing.block, end: spacing.block },
  };
});
