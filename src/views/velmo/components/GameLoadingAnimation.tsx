import { StyleSheet } from 'react-native';
import { WaitingCover } from '@/components/WaitingCover';
import { VectorAnimation } from '@/platform/VectorAnimation';
import { useAppSelector } from '@/store';
import loading from '@/views/velmo/static/lottie/loading.json';

/** Covers the game while one of its requests is under way. */
export default function GameLoadingAnimation() {
  const isWaiting = useAppSelector((state) => state.statusVelmoReducer.statusLoading);
  return (
    <WaitingCover isWaiting={isWaiting}>
      <VectorAnimation source={loading} style={styles.animation} />
    </WaitingCover>
  );
}

const styles = StyleSheet.create({
  animation: { width: 96, height: 120 },
});
