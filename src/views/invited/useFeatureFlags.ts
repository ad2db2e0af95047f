import { isIos } from '@/platform/platformName';
import { useAppSelector } from '@/store';

/** Feature flags of the page: on iOS the service decides which figures show. Android shows all of them. */
export function useFeatureFlags() {
  const switches = useAppSelector(({ setting }) => setting.stateIos.pageInvitedList);
  const shows = (value = 0) => !isIos() || value !== 0;
  return {
    details: shows(switches?.onOffClickEachUser),
    amounts: shows(switches?.onOffKovaEachUser),
    total: shows(switches?.onOffTotalCaculation),
  };
}
