import { MAP_LOOKS } from '@/config/landColors';
import { MAP_FONT, MAP_PIECES } from '@/platform/map/mapFiles';
import type { MapStyle } from '@/platform/map/mapProps';
import type { MapType } from '@/store/slices/orbisfeld';

type Layer = MapStyle['layers'][number];
type SymbolLayout = Extract<Layer, { type: 'symbol' }>['layout'];
type Look = (typeof MAP_LOOKS)[MapType];

/** The layers of the map's names. What is drawn on the map stays below them. */
export const NAMES = 'country-names';
/** The names that show from afar. They lie below the others. */
export const WORLD_NAMES = 'world-names';

export const MAP_TEXT = ['Outfit'];

/**
 * The whole world is drawn from one coarse piece, and what is near from fine ones. While the map moves
 * from one to the other, the fine pieces cover the coarse one as they come.
 */
const CHANGE = { from: 4.5, to: 6 };

function groundOf(source: 'world' | 'pieces', look: Look): Layer[] {
  const isWorld = source === 'world';
  const common = { source, ...(isWorld ? { maxzoom: CHANGE.to } : { minzoom: CHANGE.from }) };
  const round = { 'line-join': 'round' } as const;
  return [
    {
      ...common,
      id: `${source}-shallows`,
      type: 'line',
      'source-layer': 'coasts',
      layout: round,
      paint: {
        'line-color': look.shallows,
        'line-width': isWorld ? 7 : 12,
        'line-blur': isWorld ? 3 : 5,
      },
    },
    {
      ...common,
      id: `${source}-land`,
      type: 'fill',
      'source-layer': 'land',
      paint: { 'fill-color': look.land, 'fill-antialias': false },
    },
    {
      ...common,
      id: `${source}-borders`,
      type: 'line',
      'source-layer': 'borders',
      layout: round,
      paint: {
        'line-color': look.border,
        'line-opacity': isWorld ? 0.45 : 0.8,
        'line-width': isWorld ? 0.8 : 1.2,
        ...(!isWorld && { 'line-dasharray': [4, 3] }),
      },
    },
    {
      ...common,
      id: `${source}-coasts`,
      type: 'line',
      'source-layer': 'coasts',
      layout: round,
      paint: { 'line-color': look.coast, 'line-width': isWorld ? 1 : 1.5 },
    },
  ];
}

const countryText: SymbolLayout = {
  'text-field': ['get', 'name'],
  'text-font': MAP_TEXT,
  'text-transform': 'uppercase',
  'text-letter-spacing': 0.14,
  'text-max-width': 8,
  'symbol-sort-key': ['get', 'rank'],
};

function namesOf(look: Look): Layer[] {
  const paint = {
    'text-color': look.name,
    'text-halo-color': look.land,
    'text-halo-width': 1.2,
  };
  return [
    {
      id: WORLD_NAMES,
      type: 'symbol',
      source: 'world',
      'source-layer': 'names',
      maxzoom: CHANGE.from,
      layout: { ...countryText, 'text-size': 10, 'text-padding': 6 },
      paint,
    },
    {
      id: NAMES,
      type: 'symbol',
      source: 'pieces',
      'source-layer': 'names',
      minzoom: CHANGE.from,
      filter: ['==', ['get', 'kind'], 'country'],
      layout: { ...countryText, 'text-size': 11, 'text-padding': 24 },
      paint: { ...paint, 'text-opacity': 0.8 },
    },
    {
      id: 'city-names',
      type: 'symbol',
      source: 'pieces',
      'source-layer': 'names',
      minzoom: CHANGE.from,
      filter: ['==', ['get', 'kind'], 'city'],
      layout: {
        // The dot marks the place. It is a part of the text, so that none stands alone.
        'text-field': ['format', '•', { 'font-scale': 2 }, '\n', {}, ['get', 'name'], {}],
        'text-font': MAP_TEXT,
        'text-size': 12,
        'text-line-height': 1,
        'text-anchor': 'top',
        'text-offset': [0, -0.9],
        'symbol-sort-key': ['get', 'rank'],
      },
      paint,
    },
  ];
}

function styleOf(look: Look): MapStyle {
  const source = { type: 'vector' as const, tiles: [MAP_PIECES] };
  return {
    version: 8,
    'font-faces': { Outfit: MAP_FONT },
    sources: {
      world: { ...source, minzoom: 0, maxzoom: 0 },
      pieces: { ...source, minzoom: 4, maxzoom: 4 },
    },
    layers: [
      { id: 'sea', type: 'background', paint: { 'background-color': look.sea } },
      ...groundOf('world', look),
      {
        id: 'pieces-sea',
        type: 'fill',
        source: 'pieces',
        'source-layer': 'piece',
        minzoom: CHANGE.from,
        maxzoom: CHANGE.to,
        paint: { 'fill-color': look.sea, 'fill-antialias': false },
      },
      ...groundOf('pieces', look),
      ...namesOf(look),
    ],
  };
}

/** The map in its two looks, drawn from the app's own files. */
export const MAP_STYLES: Record<MapType, MapStyle> = {
  standard: styleOf(MAP_LOOKS.standard),
  night: styleOf(MAP_LOOKS.night),
};
