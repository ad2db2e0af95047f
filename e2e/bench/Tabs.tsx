/*
 * Shows the main tabs for a made-up account, with no sign-in request. While the module loads, it
 * writes the account to the store and publishes a set of message functions on the global object.
 * Those functions dispatch to the same store that the component provides, so a test can call them
 * from outside React and still change what the page shows.
 */
import { DarkTheme, NavigationContainer } from '@react-navigation/native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import MainTabNavigator from '@/app/navigation/MainTabNavigator';
import { OverlayLayer } from '@/app/overlay/OverlayLayer';
import { colors } from '@/config/theme';
import jewel from '@/static/images/logo.png';
import { accountActions } from '@/store/actionCreators';
import { hidePopup, type PopupOptions, showMessage, showPopup } from '@/store/feedback';
import { store } from '@/store/store';

/**
 * A plain substring check on the whole query string: `?verified` gives false here, and so does
 * `?verified=0`, since the value is not read.
 */
const isNonKycUser = !globalThis.location.search.includes('verified');
// Dispatched before the first render, so the tabs start with this account in the store.
store.dispatch(accountActions.updateAccount({ userId: 'alice', isNonKycUser }));

const close = () => hidePopup(store.dispatch);

const question: PopupOptions = {
  title: 'Exchange',
  message: 'Do you want to exchange 100 aKova for 1 sKova?',
  buttons: {
    cancel: { text: 'Cancel', onPress: close },
    confirm: {
      text: 'Confirm',
      onPress: () => showMessage(store.dispatch, 'Exchanged', colors.action),
    },
  },
};

const messages = {
  toast: (text = 'ID is available') => showMessage(store.dispatch, text, colors.action),
  question: () => showPopup(store.dispatch, question),
  // The order of the spreads matters: `buttons` replaces the one from `question`, and within it
  // the later `confirm` replaces the active one while `cancel` is kept.
  locked: () =>
    showPopup(store.dispatch, {
      ...question,
      icon: jewel,
      buttons: { ...question.buttons, confirm: { text: 'Confirm', onPress: null, disabled: true } },
    }),
  expired: () =>
    showPopup(store.dispatch, {
      title: 'Notice',
      message: 'The login session has expired',
      buttons: { confirm: { text: 'Ok', onPress: close } },
    }),
};

declare global {
  var say: typeof messages;
}
globalThis.say = messages;

/** The main tabs. A test shows messages above them by `say`, and `?verified` opens all tabs. */
export default function Tabs() {
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <OverlayLayer>
          <NavigationContainer theme={DarkTheme} documentTitle={{ enabled: false }}>
            <MainTabNavigator />
          </NavigationContainer>
        </OverlayLayer>
      </SafeAreaProvider>
    </Provider>
  );
}
