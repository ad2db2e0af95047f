import { useRefreshCooldown } from '@/components/useRefreshCooldown';
import { useTask } from '@/components/useTask';
import { RELOAD_PROFILE_INTERVAL } from '@/config/generalConstants';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { useSchemaNames } from '@/database';
import { useAppDispatch, useAppSelector } from '@/store';
import { showRequestError } from '@/store/showError';
import { refreshProfile } from '@/store/user/profile';

/** Fetches what the services have changed in the user's record, once in a while. */
export function useProfileRefresh() {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ account }) => account);
  const { TRELPING_SCHEMA_NEW, USER_SCHEMA } = useSchemaNames();
  const { busy, start } = useTask();
  const { cooldownSeconds, refresh } = useRefreshCooldown(
    STORAGE_KEYS.PROFILE_RELOAD_TIMESTAMP,
    () => refreshProfile(dispatch, user, TRELPING_SCHEMA_NEW, USER_SCHEMA),
    RELOAD_PROFILE_INTERVAL,
  );
  return {
    isLoading: busy,
    cooldownSeconds,
    onRefreshPress: () =>
      start(() => refresh().catch((error) => showRequestError(dispatch, error))),
  };
}
