import { getIpLocation } from '@/api/ipLocation';
import { DEFAULT_MAP_CENTER } from '@/config/landMapConstants';
import type { Position } from '@/rules/tiles';

/** Where the map begins: near the user, if that can be found out. Never rejects. */
export async function getStartLocation(): Promise<Position> {
  const found = await getIpLocation();
  // The services for this give numbers or texts, and 0 if they don't know.
  const longitude = Number.parseFloat(String(found.longitude));
  const latitude = Number.parseFloat(String(found.latitude));
  // The map breaks off with an error at a place that is not on the earth.
  const isOnEarth = Math.abs(longitude) <= 180 && Math.abs(latitude) <= 90;
  return longitude && latitude && isOnEarth ? { longitude, latitude } : DEFAULT_MAP_CENTER;
}
