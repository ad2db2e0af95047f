import font from '@/static/fonts/Outfit-600.ttf';
import { edition } from '@/static/map.json';

const { origin } = globalThis.location;

export const MAP_PIECES = `${origin}/app/map/{z}/{x}/{y}.${edition}.pbf`;
export const MAP_FONT: string = new URL(font, origin).href;

/** The part of the map engine that runs beside the page. */
export const MAP_WORKER = `${origin}/app/map/worker.${edition}.mjs`;
