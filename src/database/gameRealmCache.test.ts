/*
 * Checks that replacing the game's lists looks like one step to a reader, and that a list is added
 * whole or not at all. Both tests use the same tables, so the second begins by replacing what the
 * first has left there.
 */
import type { GameLists } from '@/api/contract/gameRecords';
import { readGameList, replaceGameLists, saveRanks, saveUpdateNotes } from './gameRealmCache';
import {
  GAME_ACTIVITY_SCHEMA,
  GAME_BUILDING_SCHEMA,
  GAME_ITEM_SCHEMA,
  GAME_NOTE_SCHEMA,
  GAME_RANK_SCHEMA,
} from './gameSchemas';

jest.spyOn(console, 'log').mockImplementation();

const lists = (exp: number): GameLists => ({
  otherItems: [{ id: 1, class: 'shop', type: 'spin', zibu: 1, quantity: 5 }],
  buildings: [{ id: 100, class: 'building', type: 'home', exp, maxEnergy: 50 }],
  activities: [{ id: 100, class: 'activity', type: 'workout', dol: 30, maxEnergy: 4 }],
  ranks: [1, 2].map((id) => ({ id, name: `Rank ${id}`, exp: id * exp })),
});

test('new lists replace the old ones, and a screen that reads meanwhile gets all the new rows', async () => {
  await saveUpdateNotes([{ id: 1, version: 1, content: 'New', createAt: 1 }]);
  await replaceGameLists(lists(10));

  const next = lists(20);
  // Not awaited yet, so the reads below queue up behind the deletes and the inserts. They must
  // give ranks with 20 and 40 `exp`, not the earlier 10 and 20.
  const writing = replaceGameLists(next);
  const read = await Promise.all([
    readGameList(GAME_ITEM_SCHEMA),
    readGameList(GAME_BUILDING_SCHEMA),
    readGameList(GAME_ACTIVITY_SCHEMA),
    readGameList(GAME_RANK_SCHEMA),
  ]);
  expect(read).toEqual([next.otherItems, next.buildings, next.activities, next.ranks]);
  await writing;
  // The notes are emptied too, although `GameLists` brings none to take their place.
  expect(await readGameList(GAME_NOTE_SCHEMA)).toEqual([]);
});

test('a list is added without unknown fields, or not at all if a row is refused', async () => {
  await replaceGameLists({ ...lists(1), ranks: [] });
  const rank = { id: 1, name: 'Iron', exp: 0 };
  const given = [{ ...rank, color: 'grey' }];
  expect(await saveRanks(given)).toBe(given);
  await saveRanks(given);
  // `NaN` is no valid `num`, and the good rank before it is then not added either: just the two
  // from the earlier calls remain.
  await expect(saveRanks([rank, { ...rank, exp: Number.NaN }])).rejects.toThrow();
  expect(await readGameList(GAME_RANK_SCHEMA)).toEqual([rank, rank]);
});
