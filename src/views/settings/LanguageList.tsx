import { FlatList, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { IconButton } from '@/components/IconButton';
import { PressArea } from '@/components/PressArea';
import type { LanguageCode } from '@/config/languages';
import { colors, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { ModalWindow } from '@/platform/ModalWindow';
import closeIcon from '@/static/setting/close.png';
import checkIcon from '@/static/setting/iconCheck.png';
import { type LanguageEntry, languageList } from './languageList';

interface LanguageListProps {
  isOpen: boolean;
  selected: LanguageCode;
  onSelect: (entry: LanguageEntry) => void;
  onClose: () => void;
}

/** All languages, beginning with the one in use. */
export function LanguageList({ isOpen, selected, onSelect, onClose }: LanguageListProps) {
  const { t } = useTranslation();
  const { width, height, fontScale } = useWindowDimensions();
  // Two lines fit into a row, also when the phone enlarges texts.
  const row = ROW * Math.max(fontScale, 1);
  const { top } = useSafeAreaInsets();
  return (
    <ModalWindow visible={isOpen} onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <View
          accessibilityViewIsModal
          style={[styles.panel, { width: width - 40, height: height - 130, marginTop: top + 50 }]}
        >
          <View style={styles.bar}>
            <View style={styles.balance} />
            <AppText accessibilityRole="header" size="heading" weight="strong" style={styles.title}>
              {t('Language')}
            </AppText>
            <IconButton
              source={closeIcon}
              width={20}
              height={20}
              label={t('Close')}
              onPress={onClose}
            />
          </View>
          <FlatList
            data={languageList}
            keyExtractor={({ id }) => String(id)}
            initialScrollIndex={languageList.findIndex(({ code }) => code === selected)}
            getItemLayout={(_, index) => ({ length: row, offset: row * index, index })}
            renderItem={({ item }) => (
              <PressArea
                accessibilityRole="radio"
                aria-checked={item.code === selected}
                onPress={() => onSelect(item)}
                style={[styles.row, { height: row }]}
              >
                <View style={styles.check}>
                  {item.code === selected && <Image source={checkIcon} style={styles.checkIcon} />}
                </View>
                <AppText size="body" style={styles.name}>
                  {item.name}
                </AppText>
              </PressArea>
            )}
          />
        </View>
      </View>
    </ModalWindow>
  );
}

const ROW = 50;

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', backgroundColor: colors.backdrop },
  panel: {
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.window,
    overflow: 'hidden',
    backgroundColor: colors.card,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  title: { flex: 1, textAlign: 'center' },
  balance: { width: 20 },
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    paddingStart: 30,
    paddingEnd: spacing.small,
  },
  name: { flexShrink: 1 },
  check: { width: 20, marginEnd: 20 },
  checkIcon: { width: 20, height: 20 },
});
