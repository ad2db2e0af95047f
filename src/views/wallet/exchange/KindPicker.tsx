import { useRef, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, controlSize, motion, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { AnimatedView } from '@/platform/AnimatedView';
import { ModalWindow } from '@/platform/ModalWindow';
import mark from '@/static/images_v2/exchange/choose.png';
import { KindPicture } from '@/views/wallet/components/KindPicture';

interface KindPickerProps<Kind extends string> {
  /** Already translated. */
  label: string;
  kind: Kind;
  options: readonly Kind[];
  choose: (kind: Kind) => void;
  /** Writes the name of the chosen kind beside its picture. */
  isNamed?: boolean;
}

/**
 * A dropdown with the kinds of coin. Its list floats over the page in a window of its own: a screen reader's
 * finger finds nothing outside of its parent's edges.
 */
export function KindPicker<Kind extends string>({
  label,
  kind,
  options,
  choose,
  isNamed,
}: KindPickerProps<Kind>) {
  const picker = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  // The list keeps the options that it has opened with, since a choice changes them before it has faded out.
  const [list, setList] = useState<OpenedList<Kind>>({ options, left: 0, top: 0, width: 0 });
  // Some coins can be exchanged for one other alone.
  const hasChoice = options.length > 0;

  const close = () => setIsOpen(false);
  const open = () =>
    // `measureInWindow` counts from below the status bar, though the app draws behind it.
    picker.current?.measure((_x, _y, width, _height, left, top) => {
      setList({ options, left, top, width });
      setIsOpen(true);
    });
  return (
    <View ref={picker} style={styles.picker}>
      <PressArea
        accessibilityLabel={`${label}: ${kind}`}
        aria-expanded={hasChoice ? isOpen : undefined}
        disabled={!hasChoice}
        onPress={open}
        style={styles.chosen}
      >
        <KindPicture kind={kind} />
        {isNamed && (
          <AppText size="body" style={styles.name}>
            {kind}
          </AppText>
        )}
        {hasChoice && <Image source={mark} style={styles.mark} />}
      </PressArea>
      <ModalWindow visible={isOpen} skipsFadeIn onRequestClose={close}>
        <Pressable accessible={false} focusable={false} onPress={close} style={styles.around} />
        <KindList
          {...list}
          choose={(option) => {
            close();
            choose(option);
          }}
        />
      </ModalWindow>
    </View>
  );
}

interface OpenedList<Kind extends string> {
  options: readonly Kind[];
  /** Where the picker stands in the window. */
  left: number;
  top: number;
  width: number;
}

interface KindListProps<Kind extends string> extends OpenedList<Kind> {
  choose: (kind: Kind) => void;
}

function KindList<Kind extends string>(props: KindListProps<Kind>) {
  const { options, left, top, width, choose } = props;
  const { direction } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const place = {
    start: direction === 'rtl' ? window.width - left - width : left,
    top: top + controlSize.touch + spacing.hair,
    bottom: bottom + spacing.side,
  };
  return (
    <View testID="kindList" pointerEvents="box-none" style={[styles.below, place]}>
      <AnimatedView motion={OPENING} style={[styles.list, { minWidth: width }]}>
        <ScrollView accessibilityRole="menu" persistentScrollbar style={styles.scrolled}>
          {options.map((option) => (
            <PressArea
              key={option}
              accessibilityRole="menuitem"
              onPress={() => choose(option)}
              style={styles.option}
            >
              <KindPicture kind={option} />
              <AppText size="body" weight="strong">
                {option}
              </AppText>
            </PressArea>
          ))}
        </ScrollView>
      </AnimatedView>
    </View>
  );
}

const OPENING = {
  steps: [{ from: { opacity: 0, translateY: -8 }, to: {}, ms: motion.quick }],
};

const styles = StyleSheet.create({
  picker: { flex: 1 },
  chosen: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingEnd: spacing.hair,
    borderBottomWidth: 2,
    borderBottomColor: colors.line,
  },
  name: { flex: 1, textAlign: 'center' },
  mark: { width: 17, height: 17 },
  around: StyleSheet.absoluteFill,
  /** The room between the picker and the window's foot. On low windows the list scrolls in it. */
  below: { position: 'absolute' },
  list: {
    flexShrink: 1,
    borderWidth: 1,
    borderRadius: radius.control,
    borderColor: colors.line,
    backgroundColor: colors.raised,
    boxShadow: `0 8px 24px ${colors.shadow}`,
  },
  scrolled: { flexGrow: 0, flexShrink: 1 },
  option: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    gap: spacing.medium,
    paddingHorizontal: spacing.block,
  },
});
