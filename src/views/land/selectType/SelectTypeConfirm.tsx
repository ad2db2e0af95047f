import { landApi } from '@/api/landApi';
import { isLandReplyRejected, landRefusal } from '@/api/landReplies';
import { AppText } from '@/components/AppText';
import { useTask } from '@/components/useTask';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { landMapActions } from '@/store/slices/orbisfeld';
import { TypePanel } from './TypePanel';
import { BACK, CONFIRM } from './words';

const THIS_POPUP = { names: ['selectTypeConfirmPopup' as const] };

/** Repeats the chosen type of land, and records it with the land service. */
export function SelectTypeConfirm() {
  const dispatch = useAppDispatch();
  const { mainnetId = '', token = '' } = useAppSelector(({ orbisfeld }) => orbisfeld.USER);
  const choice = useAppSelector(({ orbisfeld }) => orbisfeld.selectTypeConfirmPopupData);
  const { busy, start } = useTask();

  const goBack = () => {
    // The service may have recorded the choice already.
    if (busy) return;
    dispatch(landMapActions.removePopup(THIS_POPUP));
    dispatch(landMapActions.addPopup({ names: ['selectTypePopup'] }));
  };
  const record = async () => {
    if (!choice) return;
    const { selectType } = choice;
    const reply = await landApi.postSelectType({ mainnetId, token, selectType });
    if (reply.success) dispatch(landMapActions.removePopup(THIS_POPUP));
    else if (isLandReplyRejected(reply)) showRequestError(dispatch, landRefusal(reply));
    else showMessage(dispatch, 'check_network');
  };
  return (
    <TypePanel
      text=", this is your choice. It can’t be changed later. It counts from the next time that you open the map."
      buttons={{
        cancel: { text: BACK, onPress: goBack },
        confirm: { text: CONFIRM, onPress: () => start(record), disabled: busy },
      }}
    >
      <AppText weight="strong" tone="coin">
        {choice?.label}
      </AppText>
    </TypePanel>
  );
}
