import { colors } from '@/config/theme';
import { inFolder } from '../drawing';
import { COIN, V_OUTLINE } from '../motifs';
import { disc, fixed, moving, polygon, shape, vectorAnimation } from '../vectorAnimation';

/** The busy animation of the game: the coin hops out of the V, falls back, and the V yields a little. */
const hoppingCoin = vectorAnimation({
  width: 160,
  height: 200,
  frames: 45,
  layers: [
    {
      shapes: [shape(disc(COIN.radius * 2), colors.coin)],
      position: moving([0, [80, 92.2]], [18, [80, 32]], [36, [80, 95]], [45, [80, 92.2]]),
    },
    {
      shapes: [shape(polygon(V_OUTLINE), colors.action, [colors.second, [10, 10], [80, 100]])],
      anchor: fixed([50, 99.4]),
      position: fixed([80, 179.4]),
      scale: moving(
        [0, [100, 100]],
        [8, [98, 103]],
        [18, [100, 100]],
        [36, [103, 95]],
        [45, [100, 100]],
      ),
    },
    {
      shapes: [shape(disc(84, 10), colors.shadow)],
      position: fixed([80, 183]),
      opacity: fixed(50),
    },
  ],
});

export const animations = inFolder('src/views/velmo/static/lottie', {
  'loading.json': hoppingCoin,
});
