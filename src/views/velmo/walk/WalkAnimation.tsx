import { VectorAnimation } from '@/platform/VectorAnimation';
import { useGameMetrics } from '@/views/velmo/components/gameLayout';
import walking from '@/views/velmo/static/lottie/walking.json';
import { ringSize } from './WalkRing';

/** Feet that walk around a coin, while the user can claim one. */
export function WalkAnimation() {
  const size = ringSize(useGameMetrics());
  return <VectorAnimation source={walking} style={{ width: size, height: size }} />;
}
