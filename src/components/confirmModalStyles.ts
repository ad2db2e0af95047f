import { type ScaledSize, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { BACKDROP_COLOR } from '@/config/colorPalette';
import { colors, controlSize, fontSize, fontWeight, radius, spacing } from '@/config/theme';
import { sizedStyles } from './sizedStyles';

const text: TextStyle = { textAlign: 'center', color: colors.text };

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };

/** The look of `ConfirmDialog` and of the texts in it. */
export const confirmModalStyles = StyleSheet.create({
  container: {
    ...centred,
    flex: 1,
    width: '100%',
    height: '100%',
    backgroundColor: BACKDROP_COLOR,
  },
  tall: { maxHeight: '100%' },
  // Long texts scroll, so that the buttons stay in sight.
  content: { flexGrow: 0, flexShrink: 1 },
  title: {
    ...text,
    marginBottom: spacing.small,
    fontSize: fontSize.heading,
    fontWeight: fontWeight.strong,
  },
  message: { ...text, fontSize: fontSize.body, lineHeight: 23 },
  btnGroup: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.medium },
  btnsBelowText: { marginTop: spacing.side },
  icon: { alignSelf: 'center', width: 85, height: 80 },
  /** Stands beside the title, above the same distance. */
  titleIconStyle: { width: 35, height: 35, marginEnd: 5, marginBottom: spacing.small },
});

/** The box and its buttons, which grow when the phone enlarges texts. */
export const dialogStylesFor = sizedStyles(({ fontScale, height }: ScaledSize) => ({
  modalBackground: {
    width: 350,
    maxWidth: '94%',
    minHeight: 150,
    // Enlarged texts take what the window has, or a button could be cut off beside free room.
    maxHeight: fontScale > 1 ? height * 0.9 : Math.min(300, height * 0.9),
    flexShrink: 1,
    gap: spacing.side,
    padding: spacing.side,
    borderWidth: 1,
    borderRadius: radius.window,
    borderColor: colors.line,
    justifyContent: 'space-between',
    backgroundColor: colors.card,
  },
  /** `AppButton` takes it for its size `dialog`. The buttons share the row, or get one each. */
  btn: { flexGrow: 1, flexBasis: 120 * fontScale, minHeight: controlSize.touch },
}));
