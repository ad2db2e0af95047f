import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { RefreshButton } from '@/components/RefreshButton';
import { ToolButton } from '@/components/ToolButton';
import { useTranslation } from '@/locales/useTranslation';

interface HistoryToolsProps {
  cooldownSeconds: number;
  onRefresh: () => void;
  /** Not every history can be downloaded as a whole. */
  onDownload?: () => void;
}

/** Beside the label of a history: one button fetches new rows, the other the whole history. */
export function HistoryTools({ cooldownSeconds, onRefresh, onDownload }: HistoryToolsProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <RefreshButton
        label="Refresh the history"
        cooldownSeconds={cooldownSeconds}
        onPress={onRefresh}
      />
      {onDownload && (
        <ToolButton accessibilityLabel="Download the full history" onPress={onDownload}>
          <AppText size="body" numberOfLines={1} adjustsFontSizeToFit maxFontSizeMultiplier={1.2}>
            {t('All')}
          </AppText>
        </ToolButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The label keeps a distance of 20 where there is room.
  row: { flexDirection: 'row', gap: 10, marginStart: 10 },
});
