import { Dimensions, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { BACKDROP_COLOR } from '@/config/colorPalette';
import { colors, controlSize, fontWeight, spacing } from '@/config/theme';

const { fontScale, height } = Dimensions.get('window');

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
  modalBackground: {
    width: 350,
    maxWidth: '94%',
    minHeight: 150,
    // The box grows when the phone enlarges texts.
    maxHeight: Math.min(300 * fontScale, height * 0.9),
    flexShrink: 1,
    paddingHorizontal: 10,
    paddingVertical: 15,
    borderRadius: 15,
    justifyContent: 'space-between',
    backgroundColor: colors.card,
  },
  tall: { maxHeight: '90%' },
  // Long texts scroll, so that the buttons stay in sight.
  content: { flexGrow: 0, flexShrink: 1 },
  title: { ...text, fontSize: 20, marginVertical: 5, fontWeight: fontWeight.strong },
  message: { ...text, fontSize: 16, lineHeight: 23, fontWeight: fontWeight.strong },
  message2: { ...text, fontSize: 16, lineHeight: 23 },
  btnGroup: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    marginVertical: 5,
  },
  // `AppButton` takes these two for its size `dialog`.
  btn: { minHeight: controlSize.touch, marginTop: 15, paddingVertical: 6 },
  btnText: {
    minWidth: 120,
    minHeight: 25,
    paddingHorizontal: spacing.small,
    fontSize: 16,
    lineHeight: 25,
  },
  icon: { alignSelf: 'center', width: 85, height: 80 },
  titleIconStyle: { alignSelf: 'center', width: 35, height: 35, marginRight: 5 },
});
