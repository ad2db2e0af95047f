/*
 * Holds the styles of the lucky box guide and of its reward window, as two separate sheets. Both
 * are put together from a few shared pieces, which are spread in first so that a style can add to
 * them or replace a value.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors, controlSize, fontSize, fontWeight, spacing } from '@/config/theme';

const strong: TextStyle = { fontWeight: fontWeight.strong, textAlign: 'center' };
const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };
/**
 * With flex 1 the two footer buttons share the width equally, whatever their labels. The screen
 * lists this style after the look of the button, so the border width and radius given here win.
 */
const footerButton: ViewStyle = {
  flex: 1,
  minHeight: controlSize.button,
  borderWidth: 1,
  borderRadius: 8,
};

/**
 * The columns divide a row as 2 : 1 : 3, so 360 points become 120, 60 and 180. This holds for
 * headings and rows alike because neither adds padding or a gap at the sides. In infoBody,
 * flexGrow lets a short list fill the height, and a longer one scrolls.
 */
export const guideStyles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', paddingHorizontal: spacing.side },
  introduce: { alignItems: 'center' },
  introduceTitle: { ...strong, marginVertical: spacing.medium, fontSize: fontSize.heading },
  introduceText: { fontSize: 15, textAlign: 'center', color: colors.quiet },
  info: {
    flex: 1,
    width: '100%',
    maxWidth: 380,
    maxHeight: 700,
    marginTop: spacing.medium,
    marginBottom: spacing.side,
    borderRadius: 10,
    backgroundColor: colors.card,
  },
  infoHeader: {
    ...row,
    paddingVertical: spacing.small,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  infoHeaderText: { ...strong, fontSize: fontSize.heading },
  infoBody: { flexGrow: 1, justifyContent: 'space-evenly', paddingVertical: spacing.hair },
  itemContainer: { ...row, marginVertical: 6 },
  infoFirstColumn: { ...centred, flex: 2 },
  infoSecondColumn: { ...centred, flex: 1 },
  infoThirdColumn: { ...centred, flex: 3 },
  iconStyle: { width: 40, height: 30, resizeMode: 'contain' },
  textStyle: { fontSize: 17 },
  infoFooter: { ...row, gap: spacing.medium, padding: spacing.block },
  infoFooterCancel: footerButton,
  infoFooterWatch: footerButton,
  infoFooterText: { ...strong, fontSize: fontSize.heading },
});

/**
 * The sizes are fixed to go with the pictures behind the text. The message is 270 wide on a plate
 * of 390, which leaves 60 on each side.
 */
export const rewardStyles = StyleSheet.create({
  modalBackground: { ...centred, flex: 1, backgroundColor: colors.backdrop },
  bgImage: { ...centred, width: 390, height: 390 },
  txtTitle: { ...strong, marginBottom: 7, fontSize: 22 },
  // Narrower than the plate in the picture.
  txtContent: { width: 270, marginBottom: 20, fontSize: 17, textAlign: 'center' },
  txtContentHighlight: { fontWeight: fontWeight.bold, color: colors.coin },
  icon: { width: 110, height: 70, marginBottom: 15 },
  bgImageBtn: { ...centred, width: 150, height: 75 },
  txtBtn: { ...strong, fontSize: fontSize.heading, color: colors.onAction },
});
