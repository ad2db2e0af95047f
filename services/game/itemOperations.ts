/*
 * Changes what a player wears and how strong it makes them: items are upgraded for Dol, repaired
 * for zibu and hidden for nothing, and free points go into abilities. Each operation checks first,
 * then pays, then alters the player's record in place. Where strength may have changed, the answer
 * carries abilities reckoned afresh from items and points. Upgrades find an item by its index, the
 * others by its type.
 */
import type { GameItem } from '@/api/contract/gameRecords';
import { gameRoutes } from '@/api/contract/gameRoutes';
import { REPAIR_PRICE_FACTOR, TOP_ITEM_LEVEL } from '@/config/game/gameConstants';
import {
  ITEM_CLASS,
  ITEM_NAMES,
  UPGRADE_RESULT_FAIL,
  UPGRADE_RESULT_FAIL_DOWN,
} from '@/config/game/gameIds';
import { repairPrice, upgradePrice } from '@/rules/gameRules';
import { on } from '../server/service';
import { abilityOf, itemId } from './character';
import { addHistoryRecord } from './players';
import { refuse } from './refuse';
import { playerWithCharacter } from './signedInPlayer';
import { spend, spendZibu, zibuOf } from './spending';
import { upgradeOutcome } from './upgrades';

/**
 * An index or type that matches nothing arrives as undefined and is refused like a wrong class.
 */
function owned(item: GameItem | undefined, itemClass: string): GameItem {
  if (item && itemClass === ITEM_CLASS) return item;
  throw refuse('NO_SUCH_ITEM', 'You do not have this item.');
}

const upgrade = on(gameRoutes.upgradesItem, (call) => {
  const { player } = playerWithCharacter(call);
  const { items, beauty } = player;
  const item = owned(items[call.body.itemIndex], call.body.itemClass);
  if (item.fightValue === 0) throw refuse('WORN_OUT', 'Repair this item first.');
  if (item.level >= TOP_ITEM_LEVEL) throw refuse('TOP_LEVEL', 'This item has the highest level.');
  const price = upgradePrice(item.level);
  // Paid before the outcome is known, so a failed upgrade costs as much as a successful one.
  spend(player, 'dol', price);

  let { result, level } = upgradeOutcome(item.level, call.random);
  // A charm is used up only when the level would drop. At level 7 with two charms, a fall to 6
  // becomes a plain failure: the level stays 7 and one charm is left.
  const usedCharm = result === UPGRADE_RESULT_FAIL_DOWN && player.spinItem.lucky > 0;
  if (usedCharm) {
    player.spinItem.lucky -= 1;
    [result, level] = [UPGRADE_RESULT_FAIL, item.level];
  }
  // Has to come before the assignment, which overwrites the old level.
  const change = level - item.level;
  // The id follows the level, so the look changes with it, downwards too.
  Object.assign(item, { level, id: itemId(item.type, beauty.gender, level) });
  addHistoryRecord(player, {
    kind: 'Upgrade',
    detail: `${item.type} at level ${level}`,
    reward: { itemId: item.id, amount: price },
    change,
  });
  const { dol, spinItem } = player;
  return {
    success: true,
    message: `After your upgrade: ${ITEM_NAMES[item.type]}, level ${level}`,
    data: {
      dol,
      ability: abilityOf(player),
      items,
      spinItem,
      upgrade: { item, result, usedCharm },
    },
  };
});

const repair = on(gameRoutes.repairItem, (call) => {
  const { userId, player } = playerWithCharacter(call);
  const { items } = player;
  const { itemClass, itemType } = call.body;
  const item = owned(
    items.find(({ type }) => type === itemType),
    itemClass,
  );
  if (item.fightValue === REPAIR_PRICE_FACTOR) throw refuse('WHOLE', 'This item is whole.');
  // Depends on the condition left, so it is reckoned before the item is made whole.
  const price = repairPrice(item.fightValue, item.level);
  spendZibu(call, userId, price, `Game: repair of ${item.type}`);
  item.fightValue = REPAIR_PRICE_FACTOR;
  const user = { zibu: zibuOf(call, userId) };
  return {
    success: true,
    message: `Repaired: ${ITEM_NAMES[item.type]}`,
    data: { ability: abilityOf(player), items, user },
  };
});

const hide = on(gameRoutes.hideItem, (call) => {
  const { items } = playerWithCharacter(call).player;
  const item = items.find(({ type }) => type === call.body.itemType);
  // Also refuses a type the player has no item of, as `item` is then undefined.
  if (item?.type !== 'hat' && item?.type !== 'glove') {
    throw refuse('NOT_HIDEABLE', 'Only the hat and the glove can be hidden.');
  }
  item.hide = !item.hide;
  const message = `Your ${item.type} is ${item.hide ? 'hidden' : 'shown again'}.`;
  return { success: true, message, data: { items } };
});

const upgradeAbility = on(gameRoutes.upgradesAbility, (call) => {
  const { player } = playerWithCharacter(call);
  const { points, exp } = player;
  const { abilityPower, abilityAgility, abilityIntelligence } = call.body;
  const chosen = [abilityPower, abilityAgility, abilityIntelligence];
  const sum = chosen.reduce((all, one) => all + one, 0);
  // Checking the sum alone would not do: 8, -5 and 0 add up to 3, yet would move five points from
  // one ability to another.
  if (!chosen.every((one) => Number.isInteger(one) && one >= 0) || sum === 0) {
    throw refuse('WRONG_POINTS', 'Choose which abilities to strengthen.');
  }
  // Keeps the free points from falling below 0.
  if (sum > exp.free) throw refuse('TOO_FEW_POINTS', `You have ${exp.free} free points.`);
  points.power += abilityPower;
  points.agility += abilityAgility;
  points.intelligence += abilityIntelligence;
  exp.free -= sum;
  return {
    success: true,
    message: 'Your abilities have grown.',
    data: { ability: abilityOf(player), exp },
  };
});

export const itemOperations = [upgrade, repair, hide, upgradeAbility];
