import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { GameLevelRow } from '@/api/contract/gameRecords';
import { readGameList } from '@/database/gameRealmCache';
import { GAME_ACTIVITY_SCHEMA, GAME_BUILDING_SCHEMA } from '@/database/gameSchemas';
import { useAppDispatch, useAppSelector } from '@/store';
import type { GameActivityEntry } from '@/store/game/content';
import { gameActions } from '@/store/game/gameActions';
import {
  activityEntriesOf,
  characterOf,
  homeEntryOf,
  rankEntryOf,
} from '@/views/velmo/tables/gameContent';

/**
 * Puts into the store what the screens of the game need: the credentials for requests, and the
 * user's character, home, rank and activities.
 */
export function useGameContent(): void {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ account }) => account.userId);
  const userToken = useAppSelector(({ account }) => account.token);
  const user = useAppSelector(({ userVelmoReducer }) => userVelmoReducer.userPellgrove);
  const { gameToken = '', buildings } = user;
  const sentBuildings = useAppSelector(
    ({ userVelmoReducer }) => userVelmoReducer.dataLocal?.buildings,
  );
  const [buildingRows, setBuildingRows] = useState<GameLevelRow[]>();
  const [activities, setActivities] = useState<GameActivityEntry[]>();

  const sendCredentials = useEffectEvent((credentials: { userId: string; userToken: string }) =>
    dispatch(gameActions.setUserToken({ ...credentials, gameToken })),
  );

  useEffect(() => {
    if (userId && userToken) sendCredentials({ userId, userToken });

    let isCurrent = true;
    const readLists = async () => {
      // The lists may be written to the phone in this same moment. Read them after that.
      await Promise.resolve();
      const buildingList = await readGameList(GAME_BUILDING_SCHEMA);
      const activityList = await readGameList(GAME_ACTIVITY_SCHEMA);
      if (!isCurrent) return;
      // Without the list, the home lacks only its most energy.
      setBuildingRows(buildingList ?? []);
      setActivities((first) => first ?? (activityList && activityEntriesOf(activityList)));
    };
    readLists();
    return () => {
      isCurrent = false;
    };
  }, [userId, userToken]);

  // Memoized, because each new object is sent to the store again.
  const character = useMemo(() => characterOf(user), [user]);
  // The copy on the phone is for answers without the list.
  const rows = sentBuildings?.length ? sentBuildings : buildingRows;
  const home = useMemo(() => homeEntryOf(buildings, rows), [buildings, rows]);
  const rank = useMemo(() => rankEntryOf(user), [user]);

  useEffect(() => {
    if (character) dispatch(gameActions.setItemUser(character));
    if (activities) dispatch(gameActions.setInforActivities(activities));
    if (home) dispatch(gameActions.setHomeUser(home));
    if (rank) dispatch(gameActions.setRankUser(rank));
  }, [dispatch, character, activities, home, rank]);
}
