import Main from '@/app/Main';
import { saveKeyFile } from '@/helpers/keys/keyFile';
import { writeFile } from '@/platform/files';
import { gameActions } from '@/store/game/gameActions';
import { reLoginApp } from '@/store/session';
import { store } from '@/store/store';

// For the flows, by `page.evaluate`: what no press of a user sets off.
Object.assign(globalThis, {
  endSession: () => reLoginApp(store.dispatch),
  saveKeyFile,
  writeFile,
  send: store.dispatch,
  askGame: () => {
    const { dataUser } = store.getState().userVelmoReducer;
    if (dataUser) store.dispatch(gameActions.getHistory(dataUser));
  },
});

/** The whole app. */
export default Main;
