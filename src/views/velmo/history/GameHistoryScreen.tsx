import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GameHistoryRecord } from '@/api/contract/gameRecords';
import { GAME_SCREEN_NAMES } from '@/config/game/gameScreenNames';
import { colors } from '@/config/theme';
import { useAppDispatch, useAppSelector } from '@/store';
import { useActionListener } from '@/store/actionListeners';
import { gameActions } from '@/store/game/gameActions';
import { GameList, GameListHead } from '@/views/velmo/components/GameList';
import { GamePage } from '@/views/velmo/components/GamePage';
import { useGameMetrics } from '@/views/velmo/components/gameLayout';
import { useListRequest } from '@/views/velmo/components/useListRequest';
import { GameHeader } from '@/views/velmo/header/GameHeader';
import { GameHistoryRow, HISTORY_COLUMNS, historyRowHeight } from './GameHistoryRow';

/** The third column has rewards, but also the price of an upgrade, and the item that a fight has damaged. */
const HEADINGS = ['Type', 'Details', 'Item, Dol', 'Change'];

/** What has happened to the player, the newest first. */
export default function GameHistoryScreen() {
  const { records, request } = useGameHistory();
  const metrics = useGameMetrics();
  const heightOf = useCallback(
    (record: GameHistoryRecord) => historyRowHeight(record, metrics),
    [metrics],
  );
  return (
    <GamePage
      header={
        <View style={records && styles.header}>
          <GameHeader name={GAME_SCREEN_NAMES.history} />
        </View>
      }
    >
      {records && (
        <GameListHead
          headings={HEADINGS}
          shares={HISTORY_COLUMNS}
          fontSize={17}
          request={request}
          style={styles.head}
        />
      )}
      <View style={styles.body}>
        <GameList rows={records} request={request} heightOf={heightOf}>
          {(record) => <GameHistoryRow itemHistory={record} />}
        </GameList>
      </View>
    </GamePage>
  );
}

/** A refusal replaces the history in the store, so the last good one is kept here. */
function useGameHistory() {
  const dispatch = useAppDispatch();
  const player = useAppSelector(({ userVelmoReducer }) => userVelmoReducer.dataUser);
  const stored = useAppSelector(({ userVelmoReducer }) => userVelmoReducer.listHistory);
  const [records, setRecords] = useState<readonly GameHistoryRecord[]>();
  const received = stored?.success ? stored.data : undefined;
  if (received && received !== records) setRecords(received);

  const { settle, request } = useListRequest(player && 'history', () => {
    if (player) dispatch(gameActions.getHistory(player));
  });
  useActionListener('SUCCESS_GET_HISTORY', ({ getApiHistory }) => settle(getApiHistory));

  return { records, request };
}

const styles = StyleSheet.create({
  // Its lower corners are round, so the colour of the headings shows there.
  header: { backgroundColor: colors.card },
  head: { flex: 1, backgroundColor: colors.card },
  body: { flex: 7 },
});
