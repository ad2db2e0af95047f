import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { askForOrders } from '@/api/orders';
import { AnnouncedText } from '@/components/AnnouncedText';
import { AppText } from '@/components/AppText';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';

/** Takes the place of a form's button while nobody can tell what has become of the last order. */
export function OpenOrderNotice() {
  const { t } = useTranslation();
  useEffect(askForOrders, []);
  return (
    <View style={styles.notice}>
      <AnnouncedText weight="strong">{t('orders.title')}</AnnouncedText>
      <AppText size="small" tone="quiet">
        {`${t('orders.explanation')}\n${t('orders.warning')}`}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    gap: spacing.hair,
    padding: spacing.block,
    borderWidth: 1,
    borderRadius: radius.card,
    borderColor: colors.coin,
    backgroundColor: colors.card,
  },
});
