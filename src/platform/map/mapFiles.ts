import { edition } from '@/static/map.json';

/**
 * The map's own files, which are packaged with the app. Its vector tiles are called pieces, since the tiles
 * of this app are those that people own.
 */

export const MAP_PIECES = `asset://map/{z}/{x}/{y}.${edition}.pbf`;
export const MAP_FONT = 'asset://map/Outfit-600.ttf';
