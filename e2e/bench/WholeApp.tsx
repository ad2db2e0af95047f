import { App } from '@/app/App';
import { isLanguageCode } from '@/config/languages';
import { settingActions } from '@/store/actionCreators';
import { store } from '@/store/store';

/** A flow changes the language of any open page with this event, without the way through the settings. */
addEventListener('language', (event) => {
  const code: unknown = event instanceof CustomEvent && event.detail;
  if (typeof code === 'string' && isLanguageCode(code)) {
    store.dispatch(settingActions.changeLanguage(code));
  }
});

export default App;
