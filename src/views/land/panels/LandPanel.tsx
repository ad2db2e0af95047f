import { type ReactNode, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { useTimeout } from '@/components/useTimeout';
import { colors, controlSize, motion, radius, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { MovingView } from '@/platform/MovingView';
import type { Motion } from '@/platform/motion';
import { useBackKey } from '@/platform/useBackKey';
import { useAppDispatch } from '@/store';
import { type LandPopup, landMapActions } from '@/store/slices/orbisfeld';

interface LandPanelProps {
  /** The popup that the panel belongs to. It is removed once the panel has slid away. */
  name: LandPopup;
  icon: ImageSourcePropType;
  title: string;
  /** A smaller line below the title. */
  detail?: string;
  /** Stands at the end of the title. */
  tools?: ReactNode;
  /** Stands beside the close button. */
  note?: ReactNode;
  /** For a panel whose changes show on the map: it is only as high as its content. */
  showsMap?: boolean;
  /** For a panel that shows a page above its first one: closing it then leads back there. */
  onBack?: () => void;
  children: ReactNode;
}

/** A panel over the land map. It slides in from below, and its button or the back key closes it. */
export function LandPanel({
  name,
  icon,
  title,
  detail,
  tools,
  note,
  showsMap,
  onBack,
  children,
}: LandPanelProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [slides] = useState(() => slidesOver(height));
  const [isLeaving, setIsLeaving] = useState(false);
  useTimeout(
    () => void dispatch(landMapActions.removePopup({ names: [name] })),
    isLeaving ? LEAVING_MS : null,
  );
  const close = onBack ?? (() => setIsLeaving(true));
  useBackKey(() => {
    close();
    return true;
  });

  return (
    <View
      accessibilityViewIsModal
      // A second press on a panel that slides away must not count.
      pointerEvents={isLeaving ? 'none' : 'auto'}
      style={[styles.backdrop, !showsMap && styles.dark]}
    >
      <MovingView
        motion={isLeaving ? slides.out : slides.in}
        style={[
          styles.panel,
          { [showsMap ? 'maxHeight' : 'height']: SHARE * height, marginBottom: EDGE + bottom },
        ]}
      >
        <View style={styles.header}>
          <View style={styles.disc}>
            <Image source={icon} resizeMode="contain" style={styles.icon} />
          </View>
          <View style={styles.titles}>
            <AppText accessibilityRole="header" size="title" weight="strong" numberOfLines={1}>
              {title}
            </AppText>
            {detail && (
              <AppText size="small" tone="quiet" numberOfLines={1}>
                {detail}
              </AppText>
            )}
          </View>
          {tools}
        </View>
        <View style={showsMap ? styles.shrinking : styles.body}>{children}</View>
        <View style={styles.footer}>
          {note && <View style={styles.note}>{note}</View>}
          <AppButton
            title={t('Close')}
            type={BUTTON_TYPE.cancel}
            onPress={close}
            bgStyle={styles.close}
          />
        </View>
      </MovingView>
    </View>
  );
}

const LEAVING_MS = motion.usual;
/** Slows down towards the end. */
const EASE_OUT = [0.2, 0.8, 0.2, 1] as const;

function slidesOver(height: number): Record<'in' | 'out', Motion> {
  const [below, inPlace] = [{ translateY: height }, { translateY: 0 }];
  return {
    in: { steps: [{ from: below, to: inPlace, ms: 300, curve: EASE_OUT }] },
    out: { steps: [{ from: inPlace, to: below, ms: LEAVING_MS }] },
  };
}

/** The panel's share of the window's height, and its distance from the window's edges. */
const SHARE = 0.85;
const EDGE = 10;

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
  },
  dark: { backgroundColor: colors.backdrop },
  panel: {
    marginHorizontal: EDGE,
    borderWidth: 2,
    borderRadius: radius.window,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.block,
    minHeight: 70,
    paddingHorizontal: spacing.side,
  },
  disc: {
    width: 36,
    height: 36,
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.line,
  },
  icon: { width: 22, height: 22 },
  titles: { flex: 1 },
  body: { flex: 1 },
  shrinking: { flexShrink: 1 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: spacing.side,
  },
  note: { flex: 1 },
  close: { minHeight: controlSize.button, marginHorizontal: 0, borderRadius: radius.control },
});
