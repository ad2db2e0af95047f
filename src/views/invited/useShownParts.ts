import { isIos } from '@/platform/platformName';
import { useAppSelector } from '@/store';

/** On iOS the service decides which figures show. Android has them all. */
export function useShownParts() {
  const switches = useAppSelector(({ setting }) => setting.stateIos.pageInvitedList);
  const shows = (value = 0) => !isIos() || value !== 0;
  return {
    details: shows(switches?.onOffClickEachUser),
    amounts: shows(switches?.onOffKovaEachUser),
    total: shows(switches?.onOffTotalCaculation),
  };
}
