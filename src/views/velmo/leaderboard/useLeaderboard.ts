import { useState } from 'react';
import { sessionEnvelope } from '@/api/game/gameEnvelope';
import { useAppDispatch, useAppSelector } from '@/store';
import { useActionListener } from '@/store/actionListeners';
import { gameActions } from '@/store/game/gameActions';
import { useListRequest } from '@/views/velmo/components/useListRequest';
import { LEADERBOARDS, type LeaderboardCategory } from './leaderboards';
import { type LeaderboardRow, ranked, splitOwnRow } from './ranking';

/** The leaderboard on show. Each answer is used when it comes, and only for the list that it is for. */
export function useLeaderboard() {
  const dispatch = useAppDispatch();
  const token = useAppSelector(({ account }) => account.token);
  const player = useAppSelector(({ userVelmoReducer }) => userVelmoReducer.dataUser);
  const [category, setCategory] = useState<LeaderboardCategory>('Walk');
  const [list, setList] = useState<{ rows: readonly LeaderboardRow[]; own?: LeaderboardRow }>();
  const { type, endsWithOwn } = LEADERBOARDS[category];

  const { settle, request } = useListRequest(player && token && category, () => {
    if (!player || !token) return;
    const { userId, gameToken } = player;
    dispatch(
      type
        ? gameActions.getLeaderBoard({ gameToken, userId, type })
        : gameActions.getLeaderBoardWalk(sessionEnvelope({ userId, token })),
    );
  });

  const show = (received: readonly LeaderboardRow[] | undefined) => {
    if (!received) return;
    const rows = ranked(received);
    setList(endsWithOwn ? splitOwnRow(rows) : { rows });
  };
  useActionListener('SUCCESS_GET_LEADERBOARD', ({ getApiLeaderBoard }) => {
    const answer = getApiLeaderBoard?.data;
    if (!type || (answer?.success && answer.type !== type)) return;
    settle(getApiLeaderBoard);
    if (answer?.success) show(answer.data);
  });
  useActionListener('SUCCESS_GET_LEADERBOARD_WALK', ({ getApiLBWalk }) => {
    const answer = getApiLBWalk?.data;
    if (type) return;
    settle(getApiLBWalk);
    if (answer?.success) show(answer.data.list);
  });

  const choose = (chosen: LeaderboardCategory) => {
    if (chosen === category) return;
    setList(undefined);
    setCategory(chosen);
    dispatch(gameActions.changeLeaderBoard());
  };

  return { category, choose, ...list, request };
}
