import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { REACHABILITY_HOST } from '@/config/appConfig';
import { realmGetAll } from '@/database/realmStore';
import { useSchemaNames } from '@/database/useSchemaNames';
import { resolveHost } from '@/helpers/hostLookup';
import { logFailure } from '@/helpers/logFailure';
import { showClockAlert } from '@/helpers/time/clockAlert';
import { showBlockingAlert } from '@/platform/alert';
import { closeApp } from '@/platform/closeApp';
import { openLink } from '@/platform/links';
import { checksVersionAtStart } from '@/platform/platformName';
import { syncUpdates } from '@/platform/updates';
import { useAppDispatch } from '@/store';
import { settingActions, splashActions, systemActions } from '@/store/actionCreators';
import { preloadNextScreen } from './preloadNextScreen';
import { restoreSession } from './restoreSession';
import { seedSyncPoints } from './seedSyncPoints';
import { startLanguage } from './startLanguage';
import { checkVersion, fetchRemoteSettings } from './startRequests';
import { STORE_PAGE } from './storePage';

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
  const [updateDialogVisible, setUpdateDialogVisible] = useState(false);
  const [versionCheckDone, setVersionCheckDone] = useState(false);
  const hasAskedForEmail = useRef(false);

  useEffect(() => {
    preloadNextScreen();
    syncUpdates({ onStatus: (status) => console.log('[update]', status) });
    seedSyncPoints().catch((error) => logFailure('sync points', error));
  }, []);

  const offerUpdate = async () => {
    if (await checkVersion(dispatch)) setUpdateDialogVisible(true);
    else setVersionCheckDone(true);
  };

  const onFocus = useEffectEvent(async () => {
    // The user has pressed Back on the e-mail page, which means "Later".
    if (hasAskedForEmail.current) {
      dispatch(splashActions.updateSplash({ isSplash: false, isAuth: false }));
      return;
    }
    await fetchRemoteSettings();
    dispatch(settingActions.changeLanguage(await startLanguage()));

    if (checksVersionAtStart()) offerUpdate();
    else setVersionCheckDone(true);

    const [settings] = (await realmGetAll(SETTING_SCHEMA)) ?? [];
    if (settings) dispatch(systemActions.systemSettingAction(settings));
  });
  useEffect(() => navigation.addListener('focus', () => onFocus()), [navigation]);

  const finish = useEffectEvent(async () => {
    try {
      await resolveHost(REACHABILITY_HOST);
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
    const restored = await restoreSession(dispatch);
    deleteOldPhotos();
    if (restored === 'clockIsWrong') showClockAlert();
    if (restored === 'emailIsMissing') {
      hasAskedForEmail.current = true;
      navigation.navigate('AccountSetup', {
        screen: 'EmailEntry',
        params: { autoEmailDetection: true },
      });
    }
  });
  useEffect(() => {
    if (versionCheckDone) finish();
  }, [versionCheckDone]);

  return {
    updateDialogVisible,
    openStorePage() {
      setVersionCheckDone(true);
      openLink(STORE_PAGE);
    },
    updateLater() {
      setUpdateDialogVisible(false);
      setVersionCheckDone(true);
    },
  };
}
