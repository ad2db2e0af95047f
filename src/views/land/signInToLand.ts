import { type LandCredentials, landApi } from '@/api/landApi';
import { landRefusal } from '@/api/landReplies';
import type { UserSchemaNames } from '@/database';
import type { AppDispatch } from '@/store';
import { landMapActions } from '@/store/slices/orbisfeld';
import { storeLandUser } from './storeLandUser';

let choices = 0;

/** Call this once a type of land is recorded: answers to earlier sign-ins would ask for it again. */
export const noteChoice = (): void => {
  choices += 1;
};

/**
 * Signs in to the land service. It says what the user can spend, and whether they have a type of land to choose.
 * Rejects if it refuses or doesn't answer.
 */
export async function signInToLand(
  credentials: LandCredentials,
  schemas: UserSchemaNames,
  dispatch: AppDispatch,
): Promise<void> {
  const choicesBefore = choices;
  const reply = await landApi.signInLand(credentials);
  if (choicesBefore !== choices) return signInToLand(credentials, schemas, dispatch);
  if (!reply.success) throw landRefusal(reply);
  const { data } = reply;
  if (!data) return;
  // The question names the user.
  await storeLandUser(reply, schemas, dispatch);
  const mustChoose = data.selectTypeEnabled && !data.selectTypeDone;
  dispatch(
    mustChoose
      ? landMapActions.addPopup({ names: ['selectTypePopup'] })
      : landMapActions.removePopup({ names: ['selectTypePopup', 'selectTypeConfirmPopup'] }),
  );
}
