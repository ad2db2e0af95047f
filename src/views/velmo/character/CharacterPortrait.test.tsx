/*
 * Checks which layers `layersOf` gives for a dressed character, and in which order. The items go
 * through `characterOf` first, so the pictures come from the game's real tables and the ids here
 * must exist in them, except where a missing one is the point.
 */
import type { GameItem } from '@/api/contract/gameRecords';
import { GENDERS, type ItemSlot } from '@/config/game/gameIds';
import { hat } from '@/store/game/testPlayer';
import { characterOf } from '@/views/velmo/tables/gameContent';
import { GAME_ITEMS } from '@/views/velmo/tables/gameTables';
import { layersOf } from './CharacterPortrait';

const worn = (id: number, type: ItemSlot, hide = false): GameItem => ({ ...hat, id, type, hide });

function dressed(gender: 1 | 2, hide: ItemSlot[] = [], glove = 500) {
  const items = [
    worn(100, 'shirt'),
    worn(200, 'pant'),
    worn(300, 'shoes'),
    worn(400, 'hat', hide.includes('hat')),
    worn(glove, 'glove', hide.includes('glove')),
  ];
  const character = characterOf({ items, beauty: { face: 100, hair: 200, skin: 300, gender } });
  return character ? layersOf(character) : [];
}

/**
 * Keeps the order of the layers, from the lowest to the top one.
 */
const names = (layers: ReturnType<typeof layersOf>) => layers.map(([name]) => name).join(' ');

test('the clothes lie above the looks, without what is hidden or has no picture', () => {
  expect(names(dressed(GENDERS.boy))).toBe('skin face hair pant hat shoes glove shirt');
  expect(names(dressed(GENDERS.boy, ['hat', 'glove']))).toBe('skin face hair pant shoes shirt');
  // No picture is found for glove 9999, so its layer is left out and the others keep their order.
  expect(names(dressed(GENDERS.boy, [], 9999))).toBe('skin face hair pant hat shoes shirt');
});

test('a girl holds her things in her own way', () => {
  const row = GAME_ITEMS.find(({ id }) => id === 500);
  // Turns the pairs of name and picture into an object, to pick the glove's picture by name.
  const held = (gender: 1 | 2) => Object.fromEntries(dressed(gender)).glove;
  expect(held(GENDERS.girl)).toBe(row?.imageEquipGirl);
  expect(held(GENDERS.boy)).toBe(row?.imageEquip);
});
