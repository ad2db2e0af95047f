import font from '@/static/fonts/Outfit-600.ttf';
import { edition } from '@/static/map.json';

const { origin } = globalThis.location;

export const MAP_PIECES = `${origin}/app/map/{z}/{x}/{y}.${edition}.pbf`;
export const MAP_FONT: string = new URL(font, origin).href;

/** The part of the map engine that runs beside the page. */
export const MAP_WORKER = `${origin}/app/map/worker.${edition}.mjs`;

const asked = new Set<string>();

/** Loads a piece before the map needs it, so that the browser has it in its cache. */
export async function preloadMapPiece(level: 0 | 4, x: number, y: number): Promise<void> {
  const address = [level, x, y].reduce<string>(
    (template, number) => template.replace(/\{\w\}/, String(number)),
    MAP_PIECES,
  );
  if (asked.has(address)) return;
  asked.add(address);
  // If this fails, the map loads the piece itself.
  await fetch(address, { priority: 'low' }).catch(() => asked.delete(address));
}
