import { useEffect, useEffectEvent, useState } from 'react';
import { useHideToastOnLeave } from '@/components/useHideToastOnLeave';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { useSchemaNames } from '@/database';
import { logFailure } from '@/helpers/logFailure';
import { getItem } from '@/helpers/storage/storageService';
import { serviceNow } from '@/helpers/time/serviceClock';
import { useBackKey } from '@/platform/useBackKey';
import { useAppDispatch, useAppSelector } from '@/store';
import { kycActions } from '@/store/slices/kyc';
import { isKycSwitchedOff } from '@/store/slices/setting';
import { ensureSettings, refreshClass } from './afterSignIn';
import { type HomeWidget, homeWidget } from './homeWidget';
import { useCheckInReminder } from './useCheckInReminder';

function useAfterSignIn(): void {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.account);
  const schemas = useSchemaNames();
  const begin = useEffectEvent((names: typeof schemas) => {
    ensureSettings(dispatch, user, names);
    if (names.isNonKycUser) return;
    refreshClass(dispatch, user, names);
    dispatch(kycActions.deleteStateKyc());
  });
  useEffect(() => {
    // Until the kind of user is known, there are no tables to write to.
    if (schemas.isNonKycUser !== undefined) begin(schemas);
  }, [schemas]);
}

function useHomeWidget(): HomeWidget | undefined {
  const user = useAppSelector((state) => state.account);
  const isOff = useAppSelector(({ setting }) => isKycSwitchedOff(setting));
  const [widget, setWidget] = useState<HomeWidget>();
  useEffect(() => {
    if (user.isNonKycUser) return;
    let isCurrent = true;
    getItem(STORAGE_KEYS.HOME_WIDGET_COUNT).then(
      (stored) => {
        const jewelsWanted = Number.parseInt(stored ?? '', 10);
        if (isCurrent) setWidget(homeWidget(user, { now: serviceNow(), jewelsWanted, isOff }));
      },
      (error) => logFailure('choosing the widget of the home page', error),
    );
    return () => {
      isCurrent = false;
    };
  }, [user, isOff]);
  return widget;
}

/** What the home page shows. It also does what has to follow a sign-in. */
export function useHome() {
  // The home page is where every way back ends.
  useBackKey(() => true);
  useHideToastOnLeave();
  useAfterSignIn();
  return {
    isNonKycUser: useAppSelector(({ account }) => account.isNonKycUser === true),
    isBusy: useAppSelector(({ kyc }) => kyc.loadingKyc === true),
    widget: useHomeWidget(),
    checkInDue: useCheckInReminder(),
  };
}
