import { Image, StyleSheet } from 'react-native';
import { PressArea } from '@/components/PressArea';
import { controlSize } from '@/config/theme';
import { closeModal } from './gameIcons';

/**
 * Stands above the corner of the window in which it is drawn. It comes last there, since a screen reader
 * begins with the first element.
 */
export const CloseCross = ({ onPress }: { onPress: () => void }) => (
  <PressArea
    accessibilityLabel="Close"
    testID="closeGameModal"
    onPress={onPress}
    style={styles.area}
  >
    <Image source={closeModal} style={styles.cross} />
  </PressArea>
);

const SIZE = 20;
const HEIGHT = 30;
/** The area for the thumb is larger than the cross, but the cross keeps its place. */
const MARGIN = (controlSize.touch - SIZE) / 2;

const styles = StyleSheet.create({
  area: { position: 'absolute', top: -HEIGHT - MARGIN, end: -MARGIN, zIndex: 1 },
  cross: { width: SIZE, height: SIZE },
});
