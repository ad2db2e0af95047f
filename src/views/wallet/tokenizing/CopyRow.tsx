import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { copyIcon } from '@/components/commonIcons';
import { IconButton } from '@/components/IconButton';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { copyText } from '@/platform/clipboard';
import { useAppDispatch } from '@/store';
import { showMessage } from '@/store/feedback';

interface CopyRowProps {
  label: string;
  /** This is copied. */
  value: string;
  /** A shorter form to show. */
  shown?: string;
}

/** A value that the user needs in another app. */
export function CopyRow({ label, value, shown = value }: CopyRowProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const copy = () =>
    copyText(value).then(
      () => showMessage(dispatch, 'Copied', colors.text),
      () => showMessage(dispatch, 'error'),
    );
  return (
    <View style={styles.row}>
      <View style={styles.text}>
        <AppText caption>{label}</AppText>
        <AppText weight="strong" selectable>
          {shown}
        </AppText>
      </View>
      <IconButton source={copyIcon} width={18} height={18} label={t('Copy')} onPress={copy} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.block,
    paddingVertical: spacing.small,
    paddingHorizontal: spacing.block,
    borderRadius: radius.control,
    backgroundColor: colors.raised,
  },
  text: { flex: 1, gap: 2 },
});
