/*
 * Holds the finished tables against the ids in `gameIds` and against the file names of their
 * pictures. Rows and pictures are built from names and ids, so a wrong name would otherwise show
 * only on the screen. Further tests fix single pictures, the stars of an item's level and the
 * points of the ranks.
 */
import type { ImageSourcePropType } from 'react-native';
import * as gameIds from '@/config/game/gameIds';
import * as tables from './gameTables';

/** The path of a picture's file. */
const fileOf = (picture: ImageSourcePropType | undefined) =>
  JSON.stringify(picture)?.match(/static\/(.*\.png)/)?.[1];

const rowOf = <Row extends { id: number }>(rows: readonly Row[], id: number) =>
  rows.find((row) => row.id === id);

test('every id that the service can send has one row with pictures of its own', () => {
  const lookIds = gameIds.LOOKS.flatMap((look) =>
    Object.values(gameIds.GENDERS).flatMap((gender) =>
      [1, 2, 3, 4, 5].map((style) => gameIds.lookId(look, gender, style)),
    ),
  );
  const itemIds = Object.values(gameIds.ITEM_IDS).flat();
  // Without a comparator, `sort` compares numbers as texts. That does no harm, as both sides are
  // sorted the same way. Whole lists are compared, so a doubled id fails as well as a missing one.
  const sorted = (rows: readonly { id: number }[]) => rows.map(({ id }) => id).sort();
  expect(sorted(tables.BEAUTY_PARTS)).toEqual(lookIds.sort());
  expect(sorted(tables.GAME_ITEMS)).toEqual(itemIds.sort());
  expect(tables.GAME_BACKGROUNDS).toHaveLength(gameIds.BUILDING_COUNT);

  for (const { id, imageEquip, imageUrl } of tables.GAME_ITEMS) {
    // The file must carry the id of its row, as `clothes257.png` does for 257.
    expect(fileOf(imageEquip)).toMatch(new RegExp(`/[a-z]+${id}.png$`));
    expect(fileOf(imageUrl)).toMatch(new RegExp(`/[a-z]+${id}-store.png$`));
  }
  const worn = [...tables.BEAUTY_PARTS, ...tables.GAME_ITEMS].flatMap((row) => [
    fileOf(row.imageUrl),
    fileOf(row.imageEquip),
  ]);
  // A set drops doubles, so a file used twice makes it smaller than two for each row.
  expect(new Set(worn).size).toBe(2 * (lookIds.length + itemIds.length));
});

test('every id has the picture that is drawn for it', () => {
  const { BEAUTY_PARTS, GAME_BACKGROUNDS, GAME_ITEMS } = tables;
  expect(fileOf(rowOf(BEAUTY_PARTS, 203)?.imageUrl)).toBe('beauty/boy/hair/hair_4.png');
  expect(fileOf(rowOf(BEAUTY_PARTS, 351)?.imageEquip)).toBe('beauty/girl/skin/skinEquip_2.png');
  expect(fileOf(rowOf(GAME_ITEMS, 257)?.imageEquip)).toBe('items/item/clothes257.png');
  expect(fileOf(rowOf(GAME_ITEMS, 502)?.imageEquipGirl)).toBe('items/item/weapons502-girl.png');
  // The key itself must be absent; one that holds undefined would fail here.
  expect(rowOf(GAME_ITEMS, 458)).not.toHaveProperty('imageEquipGirl');
  expect(fileOf(rowOf(GAME_BACKGROUNDS, 129)?.imageUrl)).toBe('backgrounds/background129.png');
});

// The levels stand on both sides of a change: 9 and 10, 59 and 60, 99 and 100.
test.each([
  [1, 'gray gray gray gray gray'],
  [9, 'gray gray gray gray gray'],
  [10, 'yellow gray gray gray gray'],
  [59, 'yellow yellow yellow yellow yellow'],
  [60, 'purpel yellow yellow yellow yellow'],
  [99, 'purpel purpel purpel purpel yellow'],
  [100, 'purpel purpel purpel purpel purpel'],
])('an item of level %d has the stars %s', (level, stars) => {
  const bands = tables.STAR_BANDS.filter(({ min, max }) => min <= level && level <= max);
  // Exactly one band may match, and its index is the level's tens: 59 gives 5, and 100 gives 10.
  expect(bands).toEqual([tables.STAR_BANDS[Math.floor(level / 10)]]);
  const colors = bands[0]?.arrStar.map((star) => fileOf(star)?.match(/star_(\w+)/)?.[1]);
  expect(colors?.join(' ')).toBe(stars);
});

test('a tier has three ranks, and each needs more points than the last', () => {
  const { RANK_TIERS } = tables;
  // Each value is the last exact one times the square root of 3, cut to a whole number: 519.6
  // gives 519.
  expect(RANK_TIERS.slice(0, 4).map(({ name, maxValue }) => [name, maxValue])).toEqual([
    ['Iron I', 100],
    ['Iron II', 173],
    ['Iron III', 300],
    ['Bronze I', 519],
  ]);
  expect(RANK_TIERS.at(-1)).toMatchObject({ id: 18, name: 'Diamond III', maxValue: 1_136_398 });
});
