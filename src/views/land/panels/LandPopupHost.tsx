import { useAppSelector } from '@/store';
import type { LandPopup } from '@/store/slices/orbisfeld';
import { SelectTypeConfirm } from '@/views/land/selectType/SelectTypeConfirm';
import { SelectTypePopup } from '@/views/land/selectType/SelectTypePopup';
import { LbKovaHistoryPanel } from './history/LbKovaHistoryPanel';
import { MyLandPanel } from './myLand/MyLandPanel';
import { LandSettingsPanel } from './settings/LandSettingsPanel';

const useIsOpen = (name: LandPopup): boolean =>
  useAppSelector(({ orbisfeld }) => orbisfeld[name] !== undefined);

/** Shows the open panels over the land map. A later one lies above the earlier ones. */
export function LandPopupHost() {
  const hasMyLand = useIsOpen('myLandPopup');
  const hasSettings = useIsOpen('landSettingPopup');
  const hasTypes = useIsOpen('selectTypePopup');
  const hasTypeQuestion = useIsOpen('selectTypeConfirmPopup');
  const hasHistory = useIsOpen('lbKovaHistoryPopup');
  return (
    <>
      {hasMyLand && <MyLandPanel />}
      {hasSettings && <LandSettingsPanel />}
      {hasTypeQuestion ? <SelectTypeConfirm /> : hasTypes && <SelectTypePopup />}
      {hasHistory && <LbKovaHistoryPanel />}
    </>
  );
}
