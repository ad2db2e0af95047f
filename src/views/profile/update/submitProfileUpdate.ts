import { type ProfileUpdateRequest, sendProfileUpdate } from '@/api/profileApi';
import { realmUpsert, type UserSchemaNames } from '@/database';
import { updateUser } from '@/helpers/user/storedUser';
import type { AppDispatch } from '@/store';

/**
 * Sends the profile, and notes with the user that it is updated: the service takes it only once. Rejects if
 * the service refuses or doesn't answer.
 */
export async function submitProfileUpdate(
  dispatch: AppDispatch,
  request: ProfileUpdateRequest,
  { USER_SCHEMA, USER_UPDATE }: Pick<UserSchemaNames, 'USER_SCHEMA' | 'USER_UPDATE'>,
): Promise<void> {
  await sendProfileUpdate(request);
  await updateUser(dispatch, request.userId, { profileUpdated: 1 }, USER_SCHEMA);
  await realmUpsert(USER_UPDATE, { id: 1, data: JSON.stringify(request) });
}
