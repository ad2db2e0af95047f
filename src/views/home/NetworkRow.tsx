import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { openLink } from '@/platform/links';
import { NETWORKS } from './networks';

const SIZES = { home: 35, drawer: 30 };

interface NetworkRowProps {
  place: keyof typeof SIZES;
  style?: StyleProp<ViewStyle>;
}

export const NetworkRow = ({ place, style }: NetworkRowProps) => (
  <View style={[styles.row, style]}>
    {NETWORKS.map(({ name, address, icons }) => (
      <IconButton
        key={name}
        source={icons[place]}
        width={SIZES[place]}
        height={SIZES[place]}
        label={name}
        onPress={() => openLink(address)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
