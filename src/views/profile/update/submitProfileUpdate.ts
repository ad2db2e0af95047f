import { type ProfileUpdateRequest, sendProfileUpdate } from '@/api/profileApi';
import { realmUpsert, type UserSchemaNames } from '@/database';
import type { AppDispatch } from '@/store';
import { updateUser } from '@/store/user/storedUser';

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
