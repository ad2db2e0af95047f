import type { ImageSourcePropType } from 'react-native';

export interface PickerItem {
  rowKey: string;
  /** Searched, and shown once the row is chosen. */
  label: string;
  /** What the row itself shows in place of the label. */
  rowText?: string;
  flagImage?: ImageSourcePropType;
}

/** The items whose label holds the text, in whatever letters; all of them for an empty text. */
export function matching<Item extends PickerItem>(items: readonly Item[], text: string) {
  const wanted = text.toLowerCase();
  return items.filter(({ label }) => label.toLowerCase().includes(wanted));
}
