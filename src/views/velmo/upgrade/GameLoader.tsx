import { StyleSheet, View } from 'react-native';
import { colors } from '@/config/theme';
import { ModalWindow } from '@/platform/ModalWindow';
import { VectorAnimation } from '@/platform/VectorAnimation';
import { GAME_METRICS } from '@/views/velmo/components/gameLayout';
import upgrading from '@/views/velmo/static/lottie/upgrading.json';

/** Keeps up the suspense before the game tells how an upgrade went. */
export default function GameLoader() {
  return (
    <ModalWindow visible>
      <View style={styles.backdrop}>
        <VectorAnimation source={upgrading} style={styles.animation} />
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.ground,
  },
  animation: { width: GAME_METRICS.width, height: GAME_METRICS.heightW },
});
