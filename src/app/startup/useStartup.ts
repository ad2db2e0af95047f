import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { realmGetAll } from '@/database/realmStore';
import { useSchemaNames } from '@/database/useSchemaNames';
import { logFailure } from '@/helpers/logFailure';
import { showClockAlert } from '@/helpers/time/clockAlert';
import { withTimeout } from '@/helpers/time/timeout';
import { switchLanguage } from '@/locales/switchLanguage';
import { showBlockingAlert } from '@/platform/alert';
import { closeApp } from '@/platform/closeApp';
import { openLink } from '@/platform/links';
import { syncUpdates } from '@/platform/updates';
import { useAppDispatch } from '@/store';
import { settingActions, splashActions, systemActions } from '@/store/actionCreators';
import { preloadNextScreen } from './preloadNextScreen';
import { restoreSession } from './restoreSession';
import { seedSyncPoints } from './seedSyncPoints';
import { startLanguage } from './startLanguage';
import {
  checkVersion,
  fetchRemoteSettings,
  type StartRequests,
  sendStartRequests,
} from './startRequests';
import { STORE_PAGE } from './storePage';

/** In the browser, a language's texts load when they are needed. Without them the app shows English. */
const TEXTS_TIMEOUT_MS = 5000;

/** The app may have been closed while the user was verifying their identity. */
async function deleteOldPhotos(): Promise<void> {
  try {
    (await import('@/platform/pictureFiles')).deletePhotos();
  } catch (error) {
    logFailure('deleting old photos', error);
  }
}

/** Runs the start of the app. The screen gets what it needs for the dialog that offers an update. */
export function useStartup() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { SETTING_SCHEMA } = useSchemaNames();
  /** The start that waits until the user has answered the offer of an update. */
  const [waiting, setWaiting] = useState<StartRequests>();
  /** The start whose version is checked, so that it can go on. */
  const [checked, setChecked] = useState<StartRequests>();
  const hasAskedForEmail = useRef(false);

  useEffect(() => {
    preloadNextScreen();
    syncUpdates({ onStatus: (status) => console.log('[update]', status) });
    seedSyncPoints().catch((error) => logFailure('sync points', error));
  }, []);

  const offerUpdate = async (requests: StartRequests) => {
    if (await checkVersion(requests, dispatch)) setWaiting(requests);
    else setChecked(requests);
  };

  const onFocus = useEffectEvent(async () => {
    // The user has pressed Back on the e-mail page, which means "Later".
    if (hasAskedForEmail.current) {
      dispatch(splashActions.updateSplash({ isSplash: false, isAuth: false }));
      return;
    }
    const requests = sendStartRequests();
    await fetchRemoteSettings(requests);
    const language = await startLanguage();
    dispatch(settingActions.changeLanguage(language));
    // The start may have something to say, and the first page shouldn't change its language before the user's eyes.
    await withTimeout(switchLanguage(language), TEXTS_TIMEOUT_MS).catch(() => undefined);
    offerUpdate(requests);

    const [settings] = (await realmGetAll(SETTING_SCHEMA)) ?? [];
    if (settings) dispatch(systemActions.systemSettingAction(settings));
  });
  useEffect(() => navigation.addListener('focus', () => onFocus()), [navigation]);

  const finish = useEffectEvent(async ({ connection, clock }: StartRequests) => {
    try {
      await connection;
    } catch (error) {
      logFailure('reachability', error);
      showBlockingAlert({
        title: 'No connection',
        message:
          'Velmora needs the internet to start. Check your connection and open the app again.',
        button: { text: 'Ok', onPress: closeApp },
      });
      return;
    }
    // `success` is true when the clock is wrong.
    if ((await clock)?.success) {
      showClockAlert();
      return;
    }
    const restored = await restoreSession(dispatch);
    deleteOldPhotos();
    if (restored === 'emailIsMissing') {
      hasAskedForEmail.current = true;
      navigation.navigate('AccountSetup', {
        screen: 'EmailEntry',
        params: { autoEmailDetection: true },
      });
    }
  });
  useEffect(() => {
    if (checked) finish(checked);
  }, [checked]);

  return {
    updateDialogVisible: waiting !== undefined,
    openStorePage() {
      setChecked(waiting);
      openLink(STORE_PAGE);
    },
    updateLater() {
      setWaiting(undefined);
      setChecked(waiting);
    },
  };
}
