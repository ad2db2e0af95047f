import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { RefreshButton } from '@/components/RefreshButton';
import { ToolButton } from '@/components/ToolButton';
import { controlSize, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';

interface HistoryBarProps {
  /** Says whose history it is, or lets the user choose. */
  children: ReactNode;
  cooldownSeconds: number;
  onRefresh: () => void;
  /** Not every history can be downloaded as a whole. */
  onDownload?: () => void;
}

/**
 * The line above each history of the wallet: one button fetches new rows, the other the whole history.
 * Beside the tab's label they had no room on a narrow phone.
 */
export function HistoryBar({ children, cooldownSeconds, onRefresh, onDownload }: HistoryBarProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      <View style={styles.start}>{children}</View>
      <View style={styles.tools}>
        <RefreshButton
          label={t('spoken.refreshHistory')}
          cooldownSeconds={cooldownSeconds}
          onPress={onRefresh}
        />
        {onDownload && (
          <ToolButton
            accessibilityLabel={`${t('All').trim()}: ${t('spoken.wholeHistory')}`}
            onPress={onDownload}
            style={styles.whole}
          >
            <AppText size="body" numberOfLines={1} adjustsFontSizeToFit maxFontSizeMultiplier={1.2}>
              {t('All')}
            </AppText>
          </ToolButton>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.section,
    paddingHorizontal: spacing.side,
    paddingTop: spacing.small,
  },
  start: { flex: 1, minHeight: controlSize.touch, justifyContent: 'center' },
  tools: { flexDirection: 'row', gap: spacing.medium },
  // The word is longer in some languages.
  whole: { width: 'auto', minWidth: 45, paddingHorizontal: spacing.medium },
});
