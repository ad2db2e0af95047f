import { fetchAPIClass } from '@/api/classIndex';
import type { UserRecord } from '@/api/contract/records';
import { fetchUserClass } from '@/api/homeApi';
import { realmCreate, realmGetAll, realmUpsert, type UserSchemaNames } from '@/database';
import { mathScore } from '@/database/storedAttendance';
import type { AppDispatch } from '@/store';
import { systemActions } from '@/store/actionCreators';
import { showRequestError } from '@/store/showError';
import { updateUser } from '@/store/user/storedUser';

/** What the app does once after a sign-in, when the home page opens. */

/** Stores the first settings of a user who has none. */
export async function ensureSettings(
  dispatch: AppDispatch,
  { attendanceNotices = false, witnessNotices = false }: Partial<UserRecord>,
  { SETTING_SCHEMA }: UserSchemaNames,
): Promise<void> {
  const stored = await realmGetAll(SETTING_SCHEMA);
  if (stored?.length) return;
  const settings = {
    id: 1,
    attendance: attendanceNotices,
    witness: witnessNotices,
    dollar: false,
    decimalBool: 6,
    ant: 1,
  };
  if (await realmCreate(settings, SETTING_SCHEMA)) {
    dispatch(systemActions.systemSettingAction(settings));
  }
}

/** A user whose attendance score has run out may have lost the class. */
export async function refreshClass(
  dispatch: AppDispatch,
  { userId = '', token = '', class: known = -1 }: Partial<UserRecord>,
  { USER_SCHEMA, CLASS_SCHEMA, ATTENDANCE_SCHEMA }: UserSchemaNames,
): Promise<void> {
  try {
    const score = await mathScore(ATTENDANCE_SCHEMA);
    if (known < 0 || score > 0) return;
    const answer = await fetchAPIClass(userId, token);
    if (!answer.success) return;
    const { data } = await fetchUserClass(userId, token);
    await realmUpsert(CLASS_SCHEMA, { id: 1, data: JSON.stringify(data) });
    await updateUser(dispatch, userId, { class: answer.index }, USER_SCHEMA);
  } catch (error) {
    showRequestError(dispatch, error);
  }
}
