import { DEFAULT_MINE_MARKER_COLOR, MINE_MARKER_COLORS } from '@/config/landColors';
import { VIEW_FILTER_DEFAULT } from '@/config/landNumbers';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { keyValueStore } from '@/helpers/storage/keyValueStore';
import { setItem } from '@/helpers/storage/storageService';

const LABEL = 'land intro';

/** Stores the default of each of these two settings for which the phone has no usable value. */
export async function ensureMapSettingDefaults(): Promise<void> {
  const { STORED_NUMBER_SHOW_TEXT, STORED_COLOR_MARKER_MINE } = STORAGE_KEYS;
  const filter = await keyValueStore.get(STORED_NUMBER_SHOW_TEXT);
  const color = await keyValueStore.get(STORED_COLOR_MARKER_MINE);
  if (!filter) await setItem(STORED_NUMBER_SHOW_TEXT, VIEW_FILTER_DEFAULT, LABEL);
  if (!color || !MINE_MARKER_COLORS.includes(color)) {
    await setItem(STORED_COLOR_MARKER_MINE, DEFAULT_MINE_MARKER_COLOR, LABEL);
  }
}
