import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, fontWeight } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { AppText } from './AppText';
import { PressArea } from './PressArea';
import { pageItems, SPACER } from './pageItems';

interface PaginatorProps {
  /** The number of records. */
  total?: number;
  /** How many of them stand on a page. */
  limit?: number;
  /** The most page numbers that show, five at least. */
  max?: number;
  /** The current page, from 1. */
  active?: number;
  /** Called with the page that the user has chosen. */
  receiver: (page: number) => void;
  bgColor?: string;
  txtColor?: string;
}

const MIN_BUTTONS = 5;

/**
 * Pagination: the page numbers below a list. Their number is computed once, so a list that grows needs a new
 * `key`.
 */
export function Paginator({
  total = 0,
  limit = 0,
  max = MIN_BUTTONS,
  active = 0,
  receiver,
  bgColor = colors.raised,
  txtColor = colors.text,
}: PaginatorProps) {
  const { t } = useTranslation();
  const [pages] = useState(() => (limit > 0 ? Math.ceil(total / limit) : 0));
  const [size] = useState(() => Math.max(max, MIN_BUTTONS));
  return (
    <View style={styles.row}>
      {pageItems(pages, size, active).map((item, place) => {
        if (item === SPACER) return null;
        const isPage = typeof item === 'number';
        const isCurrent = item === active;
        return (
          <PressArea
            // biome-ignore lint/suspicious/noArrayIndexKey: the buttons stay, their numbers change.
            key={place}
            accessibilityLabel={isPage ? t('spoken.page', { page: item }) : item}
            aria-selected={isCurrent}
            disabled={!isPage || isCurrent}
            onPress={() => isPage && receiver(item)}
          >
            <View
              style={[
                styles.button,
                { backgroundColor: bgColor },
                isCurrent && styles.current,
                !isPage && styles.gap,
              ]}
            >
              <AppText
                numberOfLines={1}
                adjustsFontSizeToFit
                style={[styles.label, { color: txtColor }, isCurrent && styles.currentLabel]}
              >
                {item}
              </AppText>
            </View>
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  button: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
  },
  label: { fontSize: fontSize.small, fontWeight: fontWeight.strong },
  current: { backgroundColor: colors.action },
  currentLabel: { color: colors.onAction },
  gap: { backgroundColor: colors.clear },
});
