import { StyleSheet, View } from 'react-native';
import { fontSize, fontWeight } from '@/config/theme';
import backIcon from '@/static/images/icon/back.png';
import { AppText } from './AppText';
import { BackArrow } from './BackArrow';

interface BackHeaderProps {
  /** Already translated. */
  title?: string;
  /** Without it there is no way back, and no arrow. */
  handelBack?: () => void;
  /** Names the title for automation. */
  testID?: string;
}

export function BackHeader({ title, handelBack, testID = '' }: BackHeaderProps) {
  return (
    <View style={styles.Inner}>
      {handelBack && <BackArrow source={backIcon} {...styles.back} onPress={handelBack} />}
      <AppText accessibilityRole="header" testID={testID} style={styles.title}>
        {title}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  Inner: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    marginHorizontal: 27,
  },
  title: { flex: 1, fontSize: fontSize.title, fontWeight: fontWeight.strong, textAlign: 'center' },
  back: { width: 25, height: 25 },
});
