import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import type { GameLandPage } from '@/api/contract/landRoutes';
import { fetchGameLands } from '@/api/game/gameLandApi';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import type { ListRequest } from '@/views/velmo/components/useListRequest';

/** The user's lands. Each visit asks anew, since the user may have bought some in the meantime. */
export function useGameLands() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { userId, token } = useSession();
  const [page, setPage] = useState<GameLandPage>();
  const [progress, setProgress] = useState<ListRequest['progress']>('waiting');

  const load = useCallback(async () => {
    try {
      setPage(await fetchGameLands({ userId, token }));
      setProgress('answered');
    } catch (error) {
      setProgress('failed');
      showRequestError(dispatch, error);
    }
  }, [dispatch, userId, token]);

  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, load]);

  const refresh = () => {
    setProgress('refreshing');
    load();
  };
  return { page, request: { progress, refresh } };
}
