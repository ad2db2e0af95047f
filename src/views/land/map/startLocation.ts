import { DEFAULT_MAP_CENTER } from '@/config/landMapConstants';
import type { Position } from '@/rules/tiles';

export async function getStartLocation(): Promise<Position> {
  return DEFAULT_MAP_CENTER;
}
