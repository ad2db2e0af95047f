/*
 * Feeds one schema in two independent ways: an effect writes the invited list from the store, and
 * each focus of the screen starts a request that is given the same schema.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { getKovaCoinData } from '@/api/kovaCoinData';
import { realmUpsert, useSchemaNames } from '@/database';
import { useStorage } from '@/helpers/storage/useStorage';
import { useAppSelector } from '@/store';

/** Updates the stored coin data from each new invited list, and whenever the screen opens. */
export function useCoinDataCache(): void {
  const { userId, token } = useAppSelector((state) => state.account);
  const invited = useAppSelector((state) => state.view.susDataInvited);
  const { KOVA_SCHEMA } = useSchemaNames();
  const { COIN_DATA_CACHED } = useStorage();

  useEffect(() => {
    if (!KOVA_SCHEMA || !invited.success) return;
    const { success, me, data: witness } = invited;
    // The fixed `id` makes each list replace the one before it.
    realmUpsert(KOVA_SCHEMA, { id: 1, data: JSON.stringify({ success, data: { me, witness } }) });
  }, [KOVA_SCHEMA, invited]);

  useFocusEffect(
    useCallback(() => {
      // Also runs when one of these values changes while the screen is in focus, such as after a
      // sign-in.
      if (KOVA_SCHEMA && userId && token)
        getKovaCoinData(userId, token, COIN_DATA_CACHED, KOVA_SCHEMA);
    }, [userId, token, COIN_DATA_CACHED, KOVA_SCHEMA]),
  );
}
