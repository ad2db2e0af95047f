import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, controlSize, motion, radius, spacing } from '@/config/theme';
import { AnimatedView } from '@/platform/AnimatedView';
import { useBackKey } from '@/platform/useBackKey';
import mark from '@/static/images_v2/exchange/choose.png';
import { KindPicture } from '@/views/wallet/components/KindPicture';

interface KindPickerProps<Kind extends string> {
  /** Already translated. */
  label: string;
  kind: Kind;
  options: readonly Kind[];
  isOpen: boolean;
  /** Opens or closes the list. */
  toggle: () => void;
  choose: (kind: Kind) => void;
  /** Writes the name of the chosen kind beside its picture. */
  isNamed?: boolean;
}

/**
 * A dropdown with the kinds of coin. Its list lies over what follows, so the part of the page with the
 * picker needs a higher `zIndex` than the parts below it.
 */
export function KindPicker<Kind extends string>({
  label,
  kind,
  options,
  isOpen,
  toggle,
  choose,
  isNamed,
}: KindPickerProps<Kind>) {
  // Some coins can be exchanged for one other alone.
  const hasChoice = options.length > 0;
  return (
    <View style={styles.picker}>
      <PressArea
        accessibilityLabel={`${label}: ${kind}`}
        aria-expanded={hasChoice ? isOpen : undefined}
        disabled={!hasChoice}
        onPress={toggle}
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
      {isOpen && hasChoice && <KindList options={options} choose={choose} close={toggle} />}
    </View>
  );
}

interface KindListProps<Kind extends string> {
  options: readonly Kind[];
  choose: (kind: Kind) => void;
  close: () => void;
}

/** The back key closes it before it leaves the page. */
function KindList<Kind extends string>({ options, choose, close }: KindListProps<Kind>) {
  useBackKey(() => {
    close();
    return true;
  });
  return (
    <AnimatedView motion={OPENING} style={styles.list}>
      <View accessibilityRole="menu">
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
      </View>
    </AnimatedView>
  );
}

const OPENING = {
  steps: [{ from: { opacity: 0, translateY: -8 }, to: {}, ms: motion.quick }],
};

const styles = StyleSheet.create({
  picker: { flex: 1, zIndex: 1 },
  chosen: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingEnd: spacing.hair,
    borderBottomWidth: 2,
    borderBottomColor: colors.line,
  },
  name: { flex: 1, textAlign: 'center' },
  mark: { width: 17, height: 17 },
  list: {
    position: 'absolute',
    top: controlSize.touch + spacing.hair,
    start: 0,
    minWidth: '100%',
    borderWidth: 1,
    borderRadius: radius.control,
    borderColor: colors.line,
    backgroundColor: colors.raised,
    boxShadow: `0 8px 24px ${colors.shadow}`,
  },
  option: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    gap: 10,
    paddingHorizontal: spacing.block,
  },
});
