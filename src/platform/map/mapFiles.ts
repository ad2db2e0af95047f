import { edition } from '@/static/map.json';

/** The map's own files, which are packaged with the app. */

export const MAP_PIECES = `asset://map/{z}/{x}/{y}.${edition}.pbf`;
export const MAP_FONT = 'asset://map/Outfit-600.ttf';
