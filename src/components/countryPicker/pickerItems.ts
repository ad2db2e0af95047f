import type { ImageSourcePropType } from 'react-native';

export interface PickerItem {
  rowKey: string;
  /** What a search looks through, and what shows once the row is chosen. */
  label: string;
  /** Shown in the list in place of the label. */
  rowText?: string;
  flagImage?: ImageSourcePropType;
}

/** The items with this text in their label, in capital or small letters. */
export function matching<Item extends PickerItem>(items: readonly Item[], text: string) {
  const wanted = text.toLowerCase();
  return items.filter(({ label }) => label.toLowerCase().includes(wanted));
}
