import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { buttonLooks } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { PressArea } from '@/components/PressArea';
import { fontSize, fontWeight, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import next from '@/static/images_v2/wallet/next.png';
import nextOff from '@/static/images_v2/wallet/next-off.png';
import previous from '@/static/images_v2/wallet/previous.png';
import previousOff from '@/static/images_v2/wallet/previous-off.png';

interface TrelpingFooterProps {
  page: number;
  pageCount: number;
  openPage: (page: number) => void;
  button: { isOpen: boolean; label: string };
  onRequest: () => void;
}

/** The request button, between arrows if there are several pages. */
export function TrelpingFooter({
  page,
  pageCount,
  openPage,
  button,
  onRequest,
}: TrelpingFooterProps) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const hasPages = pageCount > 1;
  const isFirst = page <= 1;
  const isLast = page >= pageCount;
  const look = buttonLooks[button.isOpen ? 'submit' : 'disabled'];
  return (
    <View style={styles.bar}>
      {hasPages && (
        <IconButton
          source={isFirst ? previousOff : previous}
          {...ARROW}
          mirrors
          label={t('spoken.page', { page: Math.max(page - 1, 1) })}
          disabled={isFirst}
          onPress={() => openPage(page - 1)}
        />
      )}
      <PressArea
        disabled={!button.isOpen}
        onPress={onRequest}
        style={[styles.request, { width: width / 1.5 }, look.container]}
      >
        <AppText numberOfLines={1} adjustsFontSizeToFit style={[styles.label, look.label]}>
          {button.label}
        </AppText>
      </PressArea>
      {hasPages && (
        <IconButton
          source={isLast ? nextOff : next}
          {...ARROW}
          mirrors
          label={t('spoken.page', { page: Math.min(page + 1, pageCount) })}
          disabled={isLast}
          onPress={() => openPage(page + 1)}
        />
      )}
    </View>
  );
}

const ARROW = { width: 25, height: 30 };

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    margin: 20,
  },
  request: {
    flexShrink: 1,
    height: 50,
    paddingHorizontal: spacing.small,
    borderRadius: radius.control,
  },
  label: { fontSize: fontSize.body, fontWeight: fontWeight.strong, textTransform: 'uppercase' },
});
