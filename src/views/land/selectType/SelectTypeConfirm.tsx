import { landApi } from '@/api/landApi';
import { isLandReplyRejected, landRefusal } from '@/api/landReplies';
import { AppText } from '@/components/AppText';
import { useTask } from '@/components/useTask';
import { useSchemaNames } from '@/database';
import { useAppDispatch, useAppSelector } from '@/store';
import { showRequestError } from '@/store/showError';
import { landMapActions } from '@/store/slices/orbisfeld';
import { signInToLand } from '@/views/land/signInToLand';
import { TypePanel } from './TypePanel';
import { BACK, CONFIRM } from './words';

const THIS_POPUP = { names: ['selectTypeConfirmPopup' as const] };

/** Repeats the chosen type of land, and records it with the land service. */
export function SelectTypeConfirm() {
  const dispatch = useAppDispatch();
  const { mainnetId = '', token = '' } = useAppSelector(({ orbisfeld }) => orbisfeld.USER);
  const choice = useAppSelector(({ orbisfeld }) => orbisfeld.selectTypeConfirmPopupData);
  const schemas = useSchemaNames();
  const { busy, start } = useTask();

  const goBack = () => {
    dispatch(landMapActions.removePopup(THIS_POPUP));
    dispatch(landMapActions.addPopup({ names: ['selectTypePopup'] }));
  };
  const record = async () => {
    if (!choice) return;
    const { selectType } = choice;
    const reply = await landApi.postSelectType({ mainnetId, token, selectType });
    if (reply.success) {
      dispatch(landMapActions.removePopup(THIS_POPUP));
      return;
    }
    const isAnswered = reply.error?.code !== undefined;
    if (isAnswered) showRequestError(dispatch, landRefusal(reply));
    if (isLandReplyRejected(reply)) return;
    // The service may have recorded a choice before, or this one although its answer was lost. It knows.
    await signInToLand({ mainnetId, token }, schemas, dispatch).catch((error) =>
      showRequestError(dispatch, error),
    );
  };
  return (
    <TypePanel
      text=", this is your choice. It can’t be changed later. It counts from the next time that you open the map."
      buttons={{
        // The service may have recorded the choice by now.
        cancel: { text: BACK, onPress: goBack, disabled: busy },
        confirm: { text: CONFIRM, onPress: () => start(record), disabled: busy },
      }}
    >
      <AppText weight="strong" tone="coin">
        {choice?.label}
      </AppText>
    </TypePanel>
  );
}
