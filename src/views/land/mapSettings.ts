import { DEFAULT_MINE_MARKER_COLOR, MINE_MARKER_COLORS } from '@/config/landColors';
import { VIEW_FILTER_DEFAULT } from '@/config/landNumbers';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { TEXT_PAIR_SECOND as OFF } from '@/config/textsAndInterval';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import type { AppDispatch } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';

/** What the user has set for the map. It is kept on the phone, and the map follows the store. */

const { MAP_HINT, STORED_SHOW_TEXT_MARKER, STORED_NUMBER_SHOW_TEXT, STORED_COLOR_MARKER_MINE } =
  STORAGE_KEYS;

/** Until the user changes them, the switches are on. */
const isOn = (stored: string | null) => stored !== OFF;

const filterOf = (stored: string | null) => {
  const number = Number.parseInt(stored ?? '', 10);
  return Number.isNaN(number) ? VIEW_FILTER_DEFAULT : number;
};

const markerColorOf = (stored: string | null): string =>
  stored !== null && MINE_MARKER_COLORS.includes(stored) ? stored : DEFAULT_MINE_MARKER_COLOR;

/** Brings the stored settings into the store. */
export async function readMapSettings(dispatch: AppDispatch): Promise<void> {
  const [hint, numbers, filter, color] = await Promise.all([
    keyValueStore.get(MAP_HINT),
    keyValueStore.get(STORED_SHOW_TEXT_MARKER),
    keyValueStore.get(STORED_NUMBER_SHOW_TEXT),
    keyValueStore.get(STORED_COLOR_MARKER_MINE),
  ]);
  dispatch(landMapActions.changeZoomDisFunInfo(isOn(hint)));
  dispatch(landMapActions.setShowTextMarker(isOn(numbers)));
  dispatch(landMapActions.setNumberFilter(filterOf(filter)));
  dispatch(landMapActions.setColorMineMarker(markerColorOf(color)));
}

type Change = ReturnType<(typeof landMapActions)[keyof typeof landMapActions]>;

/** Keeps a setting before the map shows it: what the user sees is there again after a restart. */
const keep = (key: string, text: string, change: Change) => async (dispatch: AppDispatch) => {
  await keyValueStore.set(key, text);
  dispatch(change);
};

export type MapSetting = ReturnType<typeof keep>;

export const mapSettings = {
  showLabels: (shown: boolean) =>
    keep(MAP_HINT, String(shown), landMapActions.changeZoomDisFunInfo(shown)),
  showNumbers: (shown: boolean) =>
    keep(STORED_SHOW_TEXT_MARKER, String(shown), landMapActions.setShowTextMarker(shown)),
  filterNumbers: (maxFree: number) =>
    keep(STORED_NUMBER_SHOW_TEXT, String(maxFree), landMapActions.setNumberFilter(maxFree)),
  colorNumbers: (color: string) =>
    keep(STORED_COLOR_MARKER_MINE, color, landMapActions.setColorMineMarker(color)),
};
