import Main from '@/app/Main';
import { reLoginApp } from '@/helpers/session';
import { store } from '@/store/store';
import { saveKeyFile } from '@/views/signin/service/signInService';

// What only a service or another screen sets off.
Object.assign(globalThis, { endSession: () => reLoginApp(store.dispatch), saveKeyFile });

/** The whole app, whose session a test can end. */
export default Main;
