import Main from '@/app/Main';
import { saveKeyFile } from '@/helpers/keyFile';
import { reLoginApp } from '@/helpers/session';
import { gameActions } from '@/store/game/gameActions';
import { store } from '@/store/store';

// What only a service or a screen to come sets off.
Object.assign(globalThis, {
  endSession: () => reLoginApp(store.dispatch),
  saveKeyFile,
  send: store.dispatch,
  askGame: () => {
    const { dataUser } = store.getState().userVelmoReducer;
    if (dataUser) store.dispatch(gameActions.getHistory(dataUser));
  },
});

/** The whole app, whose session a test can end. */
export default Main;
