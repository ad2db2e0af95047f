import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { BLOCKED_COLOR, BLOCKED_TEXT_COLOR } from '@/config/colorPalette';
import { colors, fontSize } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import refreshIcon from '@/static/images_v2/transfer/refresh.png';

interface HistoryToolsProps {
  cooldownSeconds: number;
  onRefresh: () => void;
  /** Not every history can be downloaded as a whole. */
  onDownload?: () => void;
}

/** Beside the label of a history: one button fetches new rows, the other the whole history. */
export function HistoryTools({ cooldownSeconds, onRefresh, onDownload }: HistoryToolsProps) {
  const { t } = useTranslation();
  const isResting = cooldownSeconds > 0;
  return (
    <View style={styles.row}>
      <PressArea
        accessibilityLabel="Refresh the history"
        disabled={isResting}
        hitSlop={SLOP}
        onPress={onRefresh}
        style={[styles.button, isResting && styles.resting]}
      >
        {isResting ? (
          <AppText style={[styles.label, styles.restingLabel]}>{cooldownSeconds}s</AppText>
        ) : (
          <Image source={refreshIcon} style={styles.icon} />
        )}
      </PressArea>
      {onDownload && (
        <PressArea
          accessibilityLabel="Download the full history"
          hitSlop={SLOP}
          onPress={onDownload}
          style={styles.button}
        >
          <AppText numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
            {t('All')}
          </AppText>
        </PressArea>
      )}
    </View>
  );
}

const SLOP = { top: 7, bottom: 7, left: 4, right: 4 };

const styles = StyleSheet.create({
  // The label keeps a distance of 20 where there is room.
  row: { flexDirection: 'row', gap: 10, marginStart: 10 },
  button: {
    width: 45,
    height: 30,
    minHeight: 30,
    borderRadius: 20,
    backgroundColor: colors.line,
  },
  resting: { backgroundColor: BLOCKED_COLOR },
  label: { fontSize: fontSize.body },
  restingLabel: { color: BLOCKED_TEXT_COLOR },
  icon: { width: 25, height: 25 },
});
