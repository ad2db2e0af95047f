/*
 * Draws one button of an item's window, with colours taken from the shared buttonLooks and a size
 * that follows the screen width.
 */
import { buttonLooks } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { sizedStyles } from '@/components/sizedStyles';
import { fontWeight } from '@/config/theme';
import { type GameMetrics, useGameMetrics } from '@/views/velmo/components/gameLayout';

interface ItemActionButtonProps {
  title: string;
  type: 'submit' | 'cancel';
  disabled: boolean;
  onPress: () => void;
}

/** Its start lies under the disc with the item, so the title stands in the part that can be seen. */
export function ItemActionButton({ title, type, disabled, onPress }: ItemActionButtonProps) {
  const styles = stylesFor(useGameMetrics());
  // Being disabled wins over the type, so a submit and a cancel button look the same while they
  // can't be pressed.
  const look = buttonLooks[disabled ? 'disabled' : type];
  return (
    <PressArea disabled={disabled} onPress={onPress} style={[styles.button, look.container]}>
      <AppText maxFontSizeMultiplier={1.2} style={[styles.title, look.label]}>
        {title}
      </AppText>
    </PressArea>
  );
}

/**
 * At a width of 440 the button is 200 wide and 44 high, and its title begins 57.2 from the start
 * edge.
 */
const stylesFor = sizedStyles(({ width }: GameMetrics) => ({
  button: {
    width: width / 2.2,
    height: width / 10,
    minHeight: 0,
    paddingStart: 0.13 * width,
    borderWidth: 1,
    borderRadius: 8,
  },
  title: { fontSize: 15, fontWeight: fontWeight.strong },
}));
