/*
 * Shows the current choice in a box and opens a window with the list when it is pressed. The
 * picker itself holds the open state, the search text and the shown label; the caller learns of a
 * choice through `onChange`. A press on a `Row` goes to `choose`, which reports the item, keeps
 * its label and closes the window. The style props are gathered in `looks` and passed on to the
 * rows as well.
 */
import { type ReactNode, useState } from 'react';
import {
  FlatList,
  Image,
  type StyleProp,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { AboveKeyboard } from '@/components/AboveKeyboard';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import { TextInput } from '@/platform/TextInput';
import searchIcon from '@/static/images/icon/search.png';
import { countryPickerStyles as styles } from './countryPickerStyles';
import { matching, type PickerItem } from './pickerItems';

/**
 * `Item` is generic, so `onChange` hands back the caller's own type with any further fields it
 * has.
 */
interface CountryPickerProps<Item extends PickerItem> {
  data?: readonly Item[];
  onChange?: (item: Item) => void;
  /** Shown until a row is chosen. A new value replaces the choice. */
  initValue?: string;
  /**
   * Adds the search field. Without it `data` is listed unfiltered.
   */
  filter?: boolean;
  /**
   * Also the name of the field for a screen reader. An empty text falls back to the translated
   * one.
   */
  filterPlaceholder?: string;
  /**
   * Adds a button below the list that closes it without a choice.
   */
  cancel?: boolean;
  /**
   * Falls back to the translation only if it is missing; an empty text is kept.
   */
  cancelText?: string;
  disable?: boolean;
  /**
   * Reserves the place of a flag in each row, also in rows without an image, so that the texts
   * line up.
   */
  showFlag?: boolean;
  /** Drawn in place of the box with the choice; pressing it opens the list. */
  children?: ReactNode;
  // Each of these styles wins over the picker's own.
  style?: StyleProp<ViewStyle>;
  selectStyle?: StyleProp<ViewStyle>;
  selectTextStyle?: StyleProp<TextStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
  optionStyle?: StyleProp<ViewStyle>;
  optionTextStyle?: StyleProp<TextStyle>;
  innerIconStyle?: StyleProp<ViewStyle>;
  cancelStyle?: StyleProp<ViewStyle>;
  cancelTextStyle?: StyleProp<TextStyle>;
}

/** A dropdown for long lists, with a search field. The list opens in a window. */
export function CountryPicker<Item extends PickerItem>({
  data = [],
  onChange,
  initValue,
  filter = false,
  filterPlaceholder,
  cancel = false,
  cancelText,
  disable = false,
  children,
  ...looks
}: CountryPickerProps<Item>) {
  const { t, fontFamily } = useTranslation();
  const { width } = useWindowDimensions();
  const [modalVisible, setModalVisible] = useState(false);
  // Held here and not in the window, so closing the list doesn't clear it.
  const [filterInput, setFilterInput] = useState('');
  // The label and not the item: the picker can show its choice but can't tell which row it came
  // from.
  const [selected, setSelected] = useState(initValue);
  // The `initValue` of the last render, kept to notice a change.
  const [lastInitValue, setLastInitValue] = useState(initValue);
  // Setting state while rendering makes React render again at once, before the old choice is
  // shown. The comparison is what ends this: without it the component would render forever. If the
  // parent renders again with the same `initValue`, the user's choice stays.
  if (initValue !== lastInitValue) {
    setLastInitValue(initValue);
    setSelected(initValue);
  }

  const close = () => setModalVisible(false);
  // The caller gets the whole item, while the box gets its label, even if the list showed
  // `rowText`. If the caller answers with a different `initValue`, that value replaces the label.
  const choose = (item: Item) => {
    onChange?.(item);
    setSelected(item.label);
    close();
  };

  // `children` replaces the box unless it is null or undefined. The panel takes 80% of the
  // window's width, for example 320 of 400, and follows a rotation. `rowKey` is the key of a row,
  // so it must be unique in `data`. `keyboardShouldPersistTaps` lets the first tap on a row choose
  // it while the keyboard is open; otherwise that tap would just close the keyboard.
  return (
    <View style={looks.style}>
      <PressArea disabled={disable} onPress={() => setModalVisible(true)} style={styles.opener}>
        {children ?? (
          <View style={[styles.select, looks.selectStyle]}>
            <AppText style={[styles.selectText, looks.selectTextStyle]}>
              {selected ?? t('Placeholdem_Country')}
            </AppText>
          </View>
        )}
      </PressArea>
      <ModalWindow visible={modalVisible} onRequestClose={close}>
        <AboveKeyboard style={[styles.overlay, looks.overlayStyle]}>
          <View style={[styles.panel, { width: width * 0.8 }]}>
            {filter && (
              <View style={styles.search}>
                <Image source={searchIcon} style={styles.searchIcon} />
                <TextInput
                  value={filterInput}
                  onChangeText={setFilterInput}
                  placeholder={filterPlaceholder || t('Enter_country_name')}
                  placeholderTextColor={colors.quiet}
                  accessibilityLabel={filterPlaceholder || t('Enter_country_name')}
                  autoCorrect={false}
                  style={[styles.searchInput, { fontFamily }]}
                />
              </View>
            )}
            <FlatList
              data={filter ? matching(data, filterInput) : data}
              keyExtractor={({ rowKey }) => rowKey}
              renderItem={({ item }) => <Row item={item} onChange={choose} {...looks} />}
              keyboardShouldPersistTaps="handled"
              keyboardDismissMode="on-drag"
              removeClippedSubviews
            />
            {cancel && (
              <PressArea onPress={close} style={[styles.cancel, looks.cancelStyle]}>
                <AppText style={[styles.cancelText, looks.cancelTextStyle]}>
                  {cancelText ?? t('Cancel')}
                </AppText>
              </PressArea>
            )}
          </View>
        </AboveKeyboard>
      </ModalWindow>
    </View>
  );
}

/**
 * Picked from the picker's props, so that their types can't drift apart.
 */
interface RowProps<Item extends PickerItem>
  extends Pick<
    CountryPickerProps<Item>,
    'showFlag' | 'optionStyle' | 'optionTextStyle' | 'innerIconStyle'
  > {
  item: Item;
  /**
   * Gets the picker's `choose`, not the caller's `onChange`.
   */
  onChange: (item: Item) => void;
}

function Row<Item extends PickerItem>({
  item,
  onChange,
  showFlag = false,
  optionStyle,
  optionTextStyle,
  innerIconStyle,
}: RowProps<Item>) {
  // An empty `rowText` counts as missing, so the label is shown. A long text is cut to one line.
  return (
    <PressArea onPress={() => onChange(item)} style={[styles.option, optionStyle]}>
      {showFlag && (
        <View style={[styles.innerIcon, innerIconStyle]}>
          {item.flagImage && <Image source={item.flagImage} style={styles.flag} />}
        </View>
      )}
      <AppText numberOfLines={1} style={[styles.optionText, optionTextStyle]}>
        {item.rowText || item.label}
      </AppText>
    </PressArea>
  );
}
