import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { sendSettings } from '@/api/profileApi';
import { useTask } from '@/components/useTask';
import { colors } from '@/config/theme';
import { realmGetAll, realmUpsert, useSchemaNames } from '@/database';
import { showRequestError } from '@/helpers/errors';
import { showMessage } from '@/helpers/feedback';
import { getToken } from '@/helpers/pushToken';
import { useAppDispatch, useAppSelector } from '@/store';

interface NoticeSettings {
  attendance: boolean;
  witness: boolean;
}

const OFF: NoticeSettings = { attendance: false, witness: false };

/** Which notices the user gets. The services send them, so a change counts once they have it. */
export function useNoticeSettings() {
  const dispatch = useAppDispatch();
  const { userId = '', token = '', isNonKycUser } = useAppSelector(({ account }) => account);
  const { SETTING_SCHEMA } = useSchemaNames();
  const [saved, setSaved] = useState(OFF);
  const [chosen, setChosen] = useState(OFF);
  const { busy, start } = useTask();

  useFocusEffect(
    useCallback(() => {
      if (isNonKycUser) return;
      let isWanted = true;
      realmGetAll(SETTING_SCHEMA).then((rows) => {
        const [stored] = rows ?? [];
        if (!stored || !isWanted) return;
        const { attendance, witness } = stored;
        setSaved({ attendance, witness });
        setChosen({ attendance, witness });
      });
      return () => {
        isWanted = false;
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
      showMessage(dispatch, 'Update_Success', colors.action);
      await realmUpsert(SETTING_SCHEMA, { id: 1, attendance, witness });
    } catch (error) {
      showRequestError(dispatch, error);
    }
  };

  return {
    chosen,
    toggle: (name: keyof NoticeSettings) => setChosen((now) => ({ ...now, [name]: !now[name] })),
    isUnchanged: chosen.attendance === saved.attendance && chosen.witness === saved.witness,
    isSaving: busy,
    saveSettings: () => start(save),
  };
}
