import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { openLink } from '@/platform/links';
import { SOCIAL_NETWORKS } from './socialNetworks';

const SIZES = { home: 35, drawer: 30 };

interface SocialLinksProps {
  place: keyof typeof SIZES;
  style?: StyleProp<ViewStyle>;
}

export const SocialLinks = ({ place, style }: SocialLinksProps) => (
  <View style={[styles.row, style]}>
    {SOCIAL_NETWORKS.map(({ name, address, icons }) => (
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
