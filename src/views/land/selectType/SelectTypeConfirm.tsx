import { landApi } from '@/api/landApi';
import { landRefusal } from '@/api/landReplies';
import { AppText } from '@/components/AppText';
import { useTask } from '@/components/useTask';
import { useSchemaNames } from '@/database';
import { logFailure } from '@/helpers/logFailure';
import { useAppDispatch, useAppSelector } from '@/store';
import { hideToast } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { landMapActions } from '@/store/slices/orbisfeld';
import { noteChoice, signInToLand } from '@/views/land/signInToLand';
import { TypePanel } from './TypePanel';
import { BACK, CONFIRM } from './words';

/** Repeats the chosen type of land, and records it with the land service. */
export function SelectTypeConfirm() {
  const dispatch = useAppDispatch();
  const { mainnetId = '', token = '' } = useAppSelector(({ orbisfeld }) => orbisfeld.USER);
  const choice = useAppSelector(({ orbisfeld }) => orbisfeld.selectTypeConfirmPopupData);
  const schemas = useSchemaNames();
  const { busy, start } = useTask();

  const goBack = () => {
    dispatch(landMapActions.removePopup({ names: ['selectTypeConfirmPopup'] }));
    dispatch(landMapActions.addPopup({ names: ['selectTypePopup'] }));
  };
  const record = async () => {
    if (!choice) return;
    const { selectType } = choice;
    const reply = await landApi.postSelectType({ mainnetId, token, selectType });
    if (reply.success) {
      noteChoice();
      // It may still say that an earlier try has failed.
      hideToast(dispatch);
      // Another sign-in may have opened the first question again below this one.
      const names = ['selectTypePopup' as const, 'selectTypeConfirmPopup' as const];
      dispatch(landMapActions.removePopup({ names }));
      return;
    }
    const isAnswered = reply.error?.code !== undefined;
    showRequestError(dispatch, isAnswered ? landRefusal(reply) : reply.error);
    // Without an answer the same press works again. After a refusal there may be nothing left to choose, which the
    // sign-in finds out.
    if (isAnswered) {
      await signInToLand({ mainnetId, token }, schemas, dispatch).catch((error) =>
        logFailure('asking whether a type of land is still to choose', error),
      );
    }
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
