import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { fontSize } from '@/config/theme';

export const FormTitleRow = ({ icon, title }: { icon: ImageSourcePropType; title: string }) => (
  <View style={styles.row}>
    <View style={[styles.centred, styles.iconBox]}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
    </View>
    <View style={styles.centred}>
      <AppText style={styles.title}>{title}</AppText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  iconBox: { width: 30, height: 35 },
  icon: { width: 25, height: 25 },
  title: { fontSize: fontSize.body },
});
