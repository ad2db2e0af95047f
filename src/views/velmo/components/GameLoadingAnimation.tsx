/*
 * Covers the game with an animation for as long as the store's `statusLoading` is set. It takes no
 * props, so mounting it is enough.
 */
import { StyleSheet } from 'react-native';
import { BusyOverlay } from '@/components/BusyOverlay';
import { VectorAnimation } from '@/platform/VectorAnimation';
import { useAppSelector } from '@/store';
import loading from '@/views/velmo/static/lottie/loading.json';

/** The busy overlay of the game. */
export default function GameLoadingAnimation() {
  // One flag serves the whole game, so an action that sets it needs another that clears it.
  const isWaiting = useAppSelector((state) => state.statusVelmoReducer.statusLoading);
  return (
    <BusyOverlay isBusy={isWaiting}>
      <VectorAnimation source={loading} style={styles.animation} />
    </BusyOverlay>
  );
}

const styles = StyleSheet.create({
  animation: { width: 96, height: 120 },
});
