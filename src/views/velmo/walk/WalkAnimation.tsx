import { VectorAnimation } from '@/platform/VectorAnimation';
import walking from '@/views/velmo/static/lottie/walking.json';
import { RING_SIZE } from './WalkRing';

const size = { width: RING_SIZE, height: RING_SIZE };

/** Feet that walk around a coin, while the user can claim one. */
export const WalkAnimation = () => <VectorAnimation source={walking} style={size} />;
