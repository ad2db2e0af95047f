import { type ReactNode, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveKeyboard } from '@/components/AboveKeyboard';
import { AppText } from '@/components/AppText';
import { colors, radius, spacing } from '@/config/theme';
import { AnimatedView } from '@/platform/AnimatedView';
import { cssBackground } from '@/platform/cssBackground';
import { ModalWindow } from '@/platform/ModalWindow';
import { slidesOver } from './slides';

interface LandSheetProps {
  icon: ImageSourcePropType;
  title: string;
  /** A smaller line below the title. */
  detail?: string;
  /** Stands at the end of the title. */
  tools?: ReactNode;
  children: ReactNode;
  /** For content with a list, which scrolls by itself. */
  hasList?: boolean;
  /** The buttons at the foot. `close` lets the sheet slide away. */
  footer: (close: () => void) => ReactNode;
  /** For a page above the sheet's first one: closing it leads back there instead. */
  onBack?: () => void;
  /** Called once the sheet has slid away. */
  onClosed: () => void;
}

/** A bottom sheet over the land map. The back key closes it too. */
export function LandSheet({
  icon,
  title,
  detail,
  tools,
  children,
  hasList,
  footer,
  onBack,
  onClosed,
}: LandSheetProps) {
  const { height } = useWindowDimensions();
  const [slides] = useState(() => slidesOver(height));
  const [isLeaving, setIsLeaving] = useState(false);
  const { top, bottom } = useSafeAreaInsets();
  const close = onBack ?? (() => setIsLeaving(true));

  return (
    <ModalWindow visible={!isLeaving} skipsFadeIn onHidden={onClosed} onRequestClose={close}>
      <AnimatedView
        motion={isLeaving ? slides.out : slides.in}
        style={[styles.layer, { paddingBottom: bottom }, fade]}
      >
        <AboveKeyboard style={[styles.place, { paddingTop: top }]}>
          <View style={[styles.sheet, { maxHeight: SHEET_SHARE * height }, hasList && styles.high]}>
            <View style={styles.header}>
              <Image source={icon} style={styles.icon} />
              <View style={styles.titles}>
                <AppText accessibilityRole="header" size="title" weight="strong" numberOfLines={1}>
                  {title}
                </AppText>
                {detail && (
                  <AppText size="small" tone="quiet">
                    {detail}
                  </AppText>
                )}
              </View>
              {tools}
            </View>
            {hasList ? (
              <View style={styles.list}>{children}</View>
            ) : (
              <ScrollView
                keyboardShouldPersistTaps="handled"
                style={styles.scrolled}
                contentContainerStyle={styles.body}
              >
                {children}
              </ScrollView>
            )}
            {footer(close)}
          </View>
        </AboveKeyboard>
      </AnimatedView>
    </ModalWindow>
  );
}

/** The most that the sheet takes of the window's height. */
export const SHEET_SHARE = 0.82;
/** Its distance from the window's foot. */
const EDGE = 10;
const WIDEST = 420;

/** A fifth of the ground's colour. */
const VEIL = `${colors.ground}33`;
/** The map fades into the ground, so that none of its buttons looks out below the sheet. */
const fade = cssBackground([
  `linear-gradient(180deg, ${VEIL} 0%, ${VEIL} 45%, ${colors.ground} 80%)`,
]);

const styles = StyleSheet.create({
  layer: { flex: 1 },
  place: { justifyContent: 'flex-end', alignItems: 'center' },
  sheet: {
    flexShrink: 1,
    width: '90%',
    marginBottom: EDGE,
    maxWidth: 0.9 * WIDEST,
    borderWidth: 2,
    borderRadius: radius.window,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  high: { height: '100%' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.block,
    paddingTop: spacing.block,
    paddingHorizontal: spacing.block,
  },
  icon: { width: 35, height: 35 },
  titles: { flex: 1 },
  scrolled: { flexGrow: 0, flexShrink: 1 },
  body: { padding: spacing.block },
  list: { flex: 1, paddingTop: spacing.small },
});
