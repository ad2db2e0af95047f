/*
 * Builds style sheets for forms, home, sign-in, chat and login out of a few shared pieces. The
 * pieces are plain objects that are spread into the sheets, so a change to one reaches each sheet
 * that spreads it. In a spread the later key wins: a sheet's own values must stand after the piece
 * they adjust. The pieces are read while the module loads, so each must be declared above its
 * first use.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors, controlSize, fontSize, fontWeight, radius, spacing } from '@/config/theme';

/**
 * Looks that the apps of the ecosystem have in common. No screen of this app uses them: its screens are built from
 * the components beside this file. The bench page shows the profile form.
 */

/** The widths of the sides and the middle in the rows of forms and of home headers. */
const FORM_SIDE = '20%';
/**
 * With a side at both ends the row is full: 20 + 60 + 20 = 100%.
 */
const FORM_MIDDLE = '60%';
/**
 * The same sum for the narrower sides: 15 + 70 + 15 = 100%.
 */
const HOME_SIDE = '15%';
const HOME_MIDDLE = '70%';

/**
 * Kept outside `StyleSheet.create` so that the pieces can be combined by spreading, and typed so
 * that a wrong key or value shows up here.
 */
const row: ViewStyle = { flexDirection: 'row' };
const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
const acrossRow: ViewStyle = { ...row, alignItems: 'center' };
const centredRow: ViewStyle = { ...row, ...centred };

/**
 * The base of most texts below. Sheets that need another colour, size or weight spread it first
 * and then override that one key.
 */
const label: TextStyle = { fontSize: fontSize.body, color: colors.text };
const quietText: TextStyle = { fontSize: fontSize.small, color: colors.quiet };

/**
 * The box that a `fieldButton` is placed against. Because the row centres its children, a button
 * 40 high in a field of 50 has 5 free above and below. The height is a minimum, so enlarged text
 * can stretch the field.
 */
const openField: ViewStyle = { ...acrossRow, position: 'relative', minHeight: 50, borderRadius: 8 };
const field: ViewStyle = { ...openField, backgroundColor: colors.raised };
const fieldText: TextStyle = {
  ...label,
  width: '100%',
  minHeight: 50,
  paddingHorizontal: spacing.block,
};
/** A button that lies in a field, at its end. */
const fieldButton: ViewStyle = { ...centred, position: 'absolute', height: 40, borderRadius: 8 };

/**
 * Taken out of the flow and fixed 5 above the bottom of its parent. The content of the page
 * doesn't make room for it, so long content can run beneath it.
 */
const pageBottom: ViewStyle = {
  ...centred,
  position: 'absolute',
  bottom: 5,
  flex: 1,
  width: '100%',
  alignContent: 'center',
};
/**
 * Has neither corners nor a fill: the sheets that spread it add what they need.
 */
const wideButton: ViewStyle = { ...centredRow, width: '100%', minHeight: 50 };

/**
 * The header's parts take the `FORM_` widths, so a change to one of them must keep the sum at
 * 100%. Buttons in a field are placed by `end`, which follows the writing direction. The ring of a
 * choice is 20 wide with a border of 1, so the dot of 12 has 3 free on each side.
 */
export const profileFormStyles = StyleSheet.create({
  container: { flex: 1 },
  header: { ...acrossRow, minHeight: 55 },
  btnGoBackHeader: { width: FORM_SIDE },
  viewTextHeader: { ...centred, width: FORM_MIDDLE },
  body: { paddingHorizontal: spacing.side },
  viewSectionInput: { ...row, marginTop: spacing.block, marginBottom: spacing.small },
  textLabel: label,
  textLabelProfile: { ...label, color: colors.quiet },
  colorRed: { ...label, fontSize: fontSize.heading, color: colors.danger },
  viewContainerInput: field,
  viewContainerInputCertificate: openField,
  styleInput: fieldText,
  btnCheck: { ...fieldButton, end: 5, minWidth: 80, paddingHorizontal: spacing.small },
  btnSelected: { ...fieldButton, end: 10, width: 40 },
  viewBtnSignUp: centredRow,
  viewBtnSignUpCus: pageBottom,
  btnSignUp: { ...wideButton, borderRadius: 8 },
  touchStyleMaleAndFemale: { ...acrossRow, minWidth: FORM_SIDE, minHeight: controlSize.touch },
  // A ring, and the dot in it for the choice made.
  viewBorderChecked: {
    ...centred,
    width: 20,
    height: 20,
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors.text,
  },
  viewBackgroundChecked: {
    width: 12,
    height: 12,
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: colors.text,
    backgroundColor: colors.text,
  },
});

/**
 * The header is divided by the `HOME_` widths: the drawer button, the number in the middle, and
 * the icons at the end.
 */
export const homeStyles = StyleSheet.create({
  header: { ...acrossRow, minHeight: 55 },
  btnDrawer: { width: HOME_SIDE, justifyContent: 'center' },
  viewShowNumberKova: { ...centredRow, width: HOME_MIDDLE },
  textStyleNumberKova: { ...label, fontWeight: fontWeight.bold },
  iconTextKova: { ...label, color: colors.coin },
  viewIconChatAndCacular: { ...acrossRow, width: HOME_SIDE },
  styleViewInfoApp: { ...centred, padding: spacing.block },
  textTitleInfo: { ...label, fontWeight: fontWeight.strong },
  textDescriptionInfo: quietText,
  viewInvite: centred,
  btnInvite: { ...wideButton, borderRadius: radius.control, backgroundColor: colors.action },
});

/**
 * A form like the profile's, but its header uses the `HOME_` widths, so the title has 70% of the
 * row and not 60%.
 */
export const signInStyles = StyleSheet.create({
  container: { flex: 1 },
  header: { ...acrossRow, width: '100%', minHeight: 55 },
  btnGoBackHeader: { width: HOME_SIDE },
  viewTextHeader: { ...centred, width: HOME_MIDDLE },
  body: { paddingHorizontal: spacing.side },
  viewSectionInput: { ...row, marginTop: spacing.block, marginBottom: spacing.small },
  textLabel: label,
  viewContainerInput: field,
  styleInput: fieldText,
  viewBtnSignIn: pageBottom,
  btnSignIn: { ...wideButton, borderRadius: 6, backgroundColor: colors.text },
});

/**
 * `kova` has `flex: 1` and takes the width that its neighbours in the row leave.
 */
export const headerRowStyles = StyleSheet.create({
  container: { ...centredRow, minHeight: 50 },
  kova: { ...centred, flex: 1 },
});

/**
 * `touchInput` is positioned absolutely, so it lies over the end of the input. The view that holds
 * both must be no larger than the input, or the offsets refer to the wrong edge.
 */
export const pillInputStyles = StyleSheet.create({
  textInput: {
    ...label,
    minHeight: 50,
    borderRadius: radius.full,
    paddingHorizontal: spacing.side,
    backgroundColor: colors.raised,
  },
  touchInput: { position: 'absolute', end: 5, top: 4 },
});

/**
 * Padding and corners only; each use adds its own fill.
 */
const bubble: ViewStyle = { padding: spacing.block, borderRadius: radius.card };

/**
 * The user's own messages and replies are set apart by `alignSelf: 'flex-end'`, which moves them
 * to the end side. `modalContainer` fills the window with the backdrop and pushes its content to
 * the bottom.
 */
export const chatStyles = StyleSheet.create({
  inputChatting: { ...label, flex: 1, minHeight: controlSize.input },
  viewAvatar: { ...centred, width: 40, height: 40, borderRadius: radius.full },
  viewUserInfo: acrossRow,
  viewDataUser: { ...bubble, backgroundColor: colors.card },
  viewDataReply: { ...bubble, backgroundColor: colors.raised },
  viewMessageOfMe: { ...bubble, alignSelf: 'flex-end', backgroundColor: colors.second },
  viewDataReplyOfMe: { ...bubble, alignSelf: 'flex-end', backgroundColor: colors.raised },
  modalContainer: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.backdrop },
  containerViewModal: { ...bubble, backgroundColor: colors.card },
  btnActionModal: wideButton,
  modalText: label,
});

export const loginStyles = StyleSheet.create({
  imgView: { flex: 1, ...centred },
  textDesLogin: { ...quietText, textAlign: 'center' },
  touchAble: { ...wideButton, borderRadius: radius.control, backgroundColor: colors.action },
  textTouch: { ...label, fontWeight: fontWeight.strong, color: colors.onAction },
});

/**
 * `fontSize` must stay below the spread, or the size in `label` would win. With `flex: 1` the
 * cells of a row share its width equally.
 */
const pillCell: TextStyle = {
  ...label,
  flex: 1,
  fontSize: 20,
  textAlign: 'center',
  borderRadius: radius.full,
};

/**
 * Two looks of one cell in the same colour: the first is filled with it, the second has it as a
 * border.
 */
export const pillCellStyles = StyleSheet.create({
  textInput: { ...pillCell, backgroundColor: colors.raised },
  textInputTS: { ...pillCell, borderWidth: 1, borderColor: colors.raised },
});
