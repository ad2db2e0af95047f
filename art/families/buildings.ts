import { BUILDING_COUNT, FIRST_BUILDING } from '@/config/game/gameIds';
import { colors } from '@/config/theme';
import { type Drawing, inFolder, picture } from '../drawing';
import { emoji } from '../svg';

const WIDTH = 290;
const HEIGHT = 350;

const standing = ['camping', 'hut', 'house', 'house-with-garden', 'houses', 'castle'];

const scene = (at: number) =>
  picture(
    WIDTH,
    HEIGHT,
    `<rect width="290" height="350" fill="${colors.raised}"/>${emoji(standing[Math.min(at, 5)] ?? '', { x: 30, y: 60, size: 230, opacity: 0.6 })}`,
    1.5,
  );

const scenes: Record<string, Drawing> = {};
for (let at = 0; at < BUILDING_COUNT; at++)
  scenes[`background${FIRST_BUILDING + at}.png`] = scene(at);

export const buildings = inFolder('src/views/velmo/static/backgrounds', scenes);
