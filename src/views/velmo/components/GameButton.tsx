import { isValidElement, memo, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { fontWeight, radius } from '@/config/theme';
import { GAME_COLORS, H_BTN, W_BTN } from './gameLayout';

interface GameButtonProps {
  /** The label. */
  children?: ReactNode;
  onPress?: () => void;
  disabled?: boolean;
  /** Replaces the colours of `disabled` and `cancel` too. */
  color?: string | false;
  cancel?: boolean;
  width?: number | null;
  height?: number | null;
  /** Shown after the label. */
  icon?: ImageSourcePropType;
  styleIcon?: StyleProp<ImageStyle>;
  /** For a button that has only an icon. */
  accessibilityLabel?: string;
  testID?: string;
}

function colorOf({ color, disabled, cancel }: GameButtonProps): string {
  if (color) return color;
  if (disabled) return GAME_COLORS.DISABLED_TEXT;
  return cancel ? GAME_COLORS.SECONDARY_COLOR : GAME_COLORS.PRIMARY_COLOR;
}

/** How much smaller the face is than the halo around it. */
const HALO = 10;

/** The game's pill with a soft halo. */
export const GameButton = memo(function GameButton(props: GameButtonProps) {
  const { children, onPress, disabled, width, height, icon, styleIcon, testID = '' } = props;
  const backgroundColor = colorOf(props);
  const face = { width: (width || W_BTN) - HALO, height: (height || H_BTN) - HALO };
  return (
    <PressArea
      accessibilityLabel={props.accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[styles.area, { width: width ?? W_BTN, height: height ?? H_BTN }]}
    >
      <View style={[styles.halo, { backgroundColor }]} />
      <View style={[styles.face, face, { backgroundColor }]}>
        {isValidElement(children) ? (
          children
        ) : (
          // The pill has a fixed size, so its text grows only a little with the setting of the phone.
          <AppText maxFontSizeMultiplier={1.2} style={styles.label}>
            {children}
          </AppText>
        )}
        {icon && <Image source={icon} style={[styles.icon, styleIcon]} />}
      </View>
    </PressArea>
  );
});

const styles = StyleSheet.create({
  area: { minWidth: 0, minHeight: 0, borderRadius: radius.full },
  halo: {
    position: 'absolute',
    top: 0,
    start: 0,
    width: '100%',
    height: '100%',
    borderRadius: radius.full,
    opacity: 0.25,
  },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  label: {
    color: GAME_COLORS.BTN_TEXT,
    fontWeight: fontWeight.strong,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  icon: { bottom: 3.5 },
});
