/*
 * Checks how the service's records are joined with the rows of the tables: the player's character,
 * home, rank and activities. The cases mix ids that have a row with ids that have none, and so
 * show which side wins when both have a field, and what is left when the table knows nothing.
 */
import type { GameItem } from '@/api/contract/gameRecords';
import { hat } from '@/store/game/testPlayer';
import { activityEntriesOf, characterOf, homeEntryOf, rankEntryOf } from './gameContent';
import { BEAUTY_PARTS, GAME_ITEMS, RANK_TIERS } from './gameTables';

/**
 * The tables have no level, so a 7 in the result must come from the service's record.
 */
const item = (id: number): GameItem => ({ ...hat, id, level: 7 });
const building = (id: number, maxEnergy: number) => ({
  id,
  class: 'building',
  type: 'home',
  maxEnergy,
});

test('a character has an item for each slot, with the row of its table', () => {
  const shirt = GAME_ITEMS.find(({ id }) => id === 100);
  const hair = BEAUTY_PARTS.find(({ id }) => id === 202);
  const character = characterOf({
    items: [100, 9999, 300].map(item),
    beauty: { face: 9999, hair: 202, skin: 300, gender: 1 },
  });
  // No table knows 9999: that item keeps just its own fields, while the face, of which only the id
  // is known, becomes undefined.
  expect(character).toMatchObject({
    // The type comes from the table, also when the service sends another one.
    shirt: { ...shirt, type: 'shirt', level: 7 },
    pant: item(9999),
    shoes: { id: 300, type: 'shoes' },
    beautyCharacter: { face: undefined, hair },
    gender: 1,
  });
  expect(character?.hat).toBeUndefined();

  // The slots go by position and there are five of them, so 101 and 102 are dropped.
  const laden = characterOf({ items: [100, 200, 300, 400, 500, 101, 102].map(item) });
  expect(laden).toMatchObject({ shirt: { id: 100 }, glove: { id: 500 } });
  expect(characterOf({ items: [] })).toBeUndefined();
});

test('the home is the first building of the user, with its first stored row', () => {
  // Rows are found by id and not by position, and of the two with id 100 the first counts: 50, not
  // 99.
  const rows = [building(101, 60), building(100, 50), building(100, 99)];
  const tent = { id: 100, name: 'Tent', maxEnergy: 50 };
  expect(homeEntryOf([100, 101], rows)).toMatchObject({
    ...tent,
    next: { id: 101, maxEnergy: 60 },
  });
  expect(homeEntryOf([], rows)).toMatchObject(tent);
  // No building has the id 130, so the last one has no next.
  expect(homeEntryOf([129], rows)).toMatchObject({ id: 129, next: undefined });
  // The home also has its picture when no list could be read, but not before that is known.
  expect(homeEntryOf([102], [])).toMatchObject({ id: 102, name: 'Cabin', next: { id: 103 } });
  expect(homeEntryOf([102], undefined)).toBeUndefined();
});

test('a rank has the next one, except for the highest', () => {
  const [first, second] = RANK_TIERS;
  const rankOf = (level: number) => rankEntryOf({ rank: { level, points: 42 } });
  expect(rankOf(1)).toEqual({ ...first, score: 42, rankNext: second });
  expect(rankOf(18)).toMatchObject({ id: 18, rankNext: undefined });
  // Level 0 has no row of its own, but level 1 is still found as the next.
  expect(rankOf(0)).toEqual({ score: 42, rankNext: first });
});

test('activities keep their order, and their own fields if they have no row', () => {
  const kept = { class: 'activity', type: 'sent', dol: 30 };
  const entries = activityEntriesOf([
    { id: 7, ...kept },
    { id: 100, ...kept },
  ]);
  // The table's fields are spread last, so `sent` becomes `activity` for id 100. Id 7 has no row
  // and stays `sent`.
  expect(entries).toEqual([
    { id: 7, ...kept },
    expect.objectContaining({ id: 100, dol: 30, type: 'activity', name: 'Full workout' }),
  ]);
});
