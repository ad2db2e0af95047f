import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { sendSettings } from '@/api/profileApi';
import { useTask } from '@/components/useTask';
import { colors } from '@/config/theme';
import { realmGetAll, realmUpsert, useSchemaNames } from '@/database';
import { getToken } from '@/helpers/user/pushToken';
import { useAppDispatch, useAppSelector } from '@/store';
import { showMessage } from '@/store/feedback';
import { showRequestError } from '@/store/showError';
import { updateUser } from '@/store/user/storedUser';

interface NoticeSettings {
  attendance: boolean;
  witness: boolean;
}

/** Which notices the user gets. The services send them, so a change counts once they have it. */
export function useNoticeSettings() {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ account }) => account);
  const { userId = '', token = '', isNonKycUser } = user;
  const { SETTING_SCHEMA, USER_SCHEMA } = useSchemaNames();
  // Right after the first sign-in there are no settings on the phone, but the user's record has these two.
  const [saved, setSaved] = useState<NoticeSettings>({
    attendance: user.attendanceNotices === true,
    witness: user.witnessNotices === true,
  });
  // Kept apart from the stored settings, which may arrive after the user's first press.
  const [changes, setChanges] = useState<Partial<NoticeSettings>>({});
  const chosen = { ...saved, ...changes };
  const { busy, start } = useTask();

  const show = useEffectEvent((stored: NoticeSettings) =>
    // Another phone may have changed them since this one stored them. The last sign-in has brought the new ones.
    setSaved({
      attendance: user.attendanceNotices ?? stored.attendance,
      witness: user.witnessNotices ?? stored.witness,
    }),
  );
  useFocusEffect(
    useCallback(() => {
      if (isNonKycUser) return;
      let isWanted = true;
      realmGetAll(SETTING_SCHEMA).then((rows) => {
        const [stored] = rows ?? [];
        if (stored && isWanted) show(stored);
      });
      return () => {
        isWanted = false;
        setChanges({});
      };
    }, [isNonKycUser, SETTING_SCHEMA]),
  );

  const save = async () => {
    const { attendance, witness } = chosen;
    try {
      await sendSettings({
        userId,
        token,
        notiAttendance: attendance,
        fcmToken: await getToken(),
        notiWitness: witness,
      });
      setSaved(chosen);
      setChanges({});
      showMessage(dispatch, 'Update_Success', colors.action);
      await realmUpsert(SETTING_SCHEMA, { id: 1, attendance, witness });
      const fields = { attendanceNotices: attendance, witnessNotices: witness };
      await updateUser(dispatch, userId, fields, USER_SCHEMA);
    } catch (error) {
      showRequestError(dispatch, error);
    }
  };

  return {
    chosen,
    toggle: (name: keyof NoticeSettings) =>
      setChanges((now) => ({ ...now, [name]: !chosen[name] })),
    isUnchanged: chosen.attendance === saved.attendance && chosen.witness === saved.witness,
    isSaving: busy,
    saveSettings: () => start(save),
  };
}
