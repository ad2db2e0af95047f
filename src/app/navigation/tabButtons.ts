import type { ImageSourcePropType } from 'react-native';
import attendance from '@/static/images/tabs/main-tab-attendance.png';
import attendanceFocused from '@/static/images/tabs/main-tab-attendance-focused.png';
import land from '@/static/images/tabs/main-tab-land.png';
import referral from '@/static/images/tabs/main-tab-referral.png';
import referralFocused from '@/static/images/tabs/main-tab-referral-focused.png';
import wallet from '@/static/images/tabs/main-tab-wallet.png';
import walletFocused from '@/static/images/tabs/main-tab-wallet-focused.png';

type Look = { picture: ImageSourcePropType; size: number };

interface TabButton {
  label: 'Assets' | 'Invited_List' | 'land' | 'Attendance';
  usual: Look;
  focused: Look;
  /** Drawn faint for users without identity verification. */
  dims: boolean;
}

const large = (picture: ImageSourcePropType): Look => ({ picture, size: 45 });
const small = (picture: ImageSourcePropType): Look => ({ picture, size: 35 });

/** The buttons of the main tab bar by the names of their tabs. The home tab has none. */
export const TAB_BUTTONS: Readonly<Record<string, TabButton>> = {
  WalletTab: { label: 'Assets', usual: small(wallet), focused: large(walletFocused), dims: false },
  ReferralTab: {
    label: 'Invited_List',
    usual: small(referral),
    focused: large(referralFocused),
    dims: true,
  },
  LandTab: { label: 'land', usual: large(land), focused: large(land), dims: true },
  AttendanceTab: {
    label: 'Attendance',
    usual: small(attendance),
    focused: large(attendanceFocused),
    dims: true,
  },
};

/** The tabs that the bar refuses to users without identity verification. */
export const RESTRICTED_TAB_ROUTES: readonly string[] = [
  'HomeTab',
  'ReferralTab',
  'LandTab',
  'AttendanceTab',
];

/** The screens that show the bar; deeper ones have the window to themselves. */
export const TAB_BAR_SCREENS: readonly string[] = [
  'Home',
  'WalletHomeScreen',
  'InvitedListScreen',
  'AttendanceHome',
];

/** Tabs that have the window to themselves. */
export const TABS_WITHOUT_BAR: readonly string[] = ['LandTab'];
