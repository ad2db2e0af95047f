import { fetchGameLands } from '@/api/game/gameLandApi';
import { useFetched } from '@/components/useFetched';
import { useAppDispatch } from '@/store';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';
import { useListRefresh } from '@/views/velmo/components/useListRequest';

/** The user's lands. Each visit asks anew, since the user may have bought some in the meantime. */
export function useGameLands() {
  const dispatch = useAppDispatch();
  const session = useSession();
  const lands = useFetched('lands', () => fetchGameLands(session));
  const request = useListRefresh(lands, (error) => showRequestError(dispatch, error));
  return { page: lands.answer, request };
}
