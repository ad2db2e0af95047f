import { StyleSheet, View } from 'react-native';
import { fontSize, fontWeight, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import backIcon from '@/static/images/icon/back.png';
import { AppText } from './AppText';
import { IconButton } from './IconButton';

interface BackHeaderProps {
  /** Already translated. */
  title?: string;
  /** Called by the back arrow, which is there only when this is given. */
  handelBack?: () => void;
  /** Of the title. */
  testID?: string;
}

export function BackHeader({ title, handelBack, testID = '' }: BackHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.Inner}>
      {handelBack && (
        <IconButton source={backIcon} {...BACK} mirrors label={t('Back')} onPress={handelBack} />
      )}
      <AppText accessibilityRole="header" testID={testID} style={styles.title}>
        {title}
      </AppText>
      {handelBack && <View style={styles.balance} />}
    </View>
  );
}

const BACK = { width: 25, height: 25 };

const styles = StyleSheet.create({
  Inner: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    marginHorizontal: 27,
  },
  // As wide as the arrow, so that the title stands in the middle of the page.
  balance: { width: BACK.width },
  title: {
    flex: 1,
    marginVertical: spacing.small,
    fontSize: fontSize.title,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
  },
});
