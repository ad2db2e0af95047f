import { gameRoutes } from '@/api/contract/gameRoutes';
import {
  BUILDING_COUNT,
  FIRST_BUILDING,
  LOOK_STYLES,
  LOOKS,
  lookId,
  SHOP_TYPES,
} from '@/config/game/gameIds';
import { buildingPrice, energyRoom, MAX_SPINS, SPIN_PACK, shopPrice } from '@/rules/gameRules';
import { on } from '../server/service';
import { GAME_LISTS } from './catalogue';
import { pick } from './chance';
import { maxEnergy } from './refills';
import { refuse } from './refuse';
import { playerWithCharacter } from './signedInPlayer';
import { spend, spendZibu, zibuOf } from './spending';

const productOf = (itemId: number) => GAME_LISTS.otherItems.find(({ id }) => id === itemId)?.type;

const noSuchProduct = () => refuse('NO_SUCH_ITEM', 'The shop does not have this.');

/** Draws a face, hair or skin that the character doesn't have at the moment. */
const buyBeauty = on(gameRoutes.buyBeauty, (call) => {
  const { userId, player } = playerWithCharacter(call);
  const { beauty } = player;
  const { gender } = beauty;
  if (productOf(call.body.itemId) !== SHOP_TYPES.beautyBox) throw noSuchProduct();
  if (!gender || call.body.gender !== gender) {
    throw refuse('OTHER_CHARACTER', 'This box is for another character.');
  }
  spendZibu(call, userId, shopPrice(SHOP_TYPES.beautyBox), 'Game: beauty box');

  const styles = Array.from({ length: LOOK_STYLES }, (_, at) => at + 1);
  const looks = LOOKS.flatMap((look) =>
    styles.map((style) => ({ look, id: lookId(look, gender, style) })),
  ).filter(({ look, id }) => beauty[look] !== id);
  const { look, id } = pick(looks, call.random);
  beauty[look] = id;
  return {
    success: true,
    message: `Your beauty box held a new ${look}.`,
    data: { beauty, zibu: zibuOf(call, userId), itemId: id },
  };
});

const buyItem = on(gameRoutes.buyItem, (call) => {
  const { userId, player } = playerWithCharacter(call);
  const { itemId, quantity } = call.body;
  const product = productOf(itemId);
  if (!Number.isInteger(quantity) || quantity <= 0) {
    throw refuse('WRONG_QUANTITY', 'Choose how much you want to buy.');
  }

  if (product === SHOP_TYPES.spin) {
    if (quantity % SPIN_PACK || quantity > MAX_SPINS) {
      throw refuse('WRONG_QUANTITY', `Spins come by ${SPIN_PACK}, and ${MAX_SPINS} at most.`);
    }
    spendZibu(call, userId, shopPrice(product, quantity), `Game: ${quantity} spins`);
    player.spinItem.extraSpin += quantity;
  } else if (product === SHOP_TYPES.energy) {
    const room = energyRoom(player.energy, maxEnergy(player));
    if (room === 0) throw refuse('ENERGY_FULL', 'Your energy is full.');
    if (quantity > room) {
      throw refuse('WRONG_QUANTITY', `You have room for ${room} energy.`);
    }
    spendZibu(call, userId, shopPrice(product, quantity), `Game: ${quantity} energy`);
    player.energy += quantity;
  } else {
    throw noSuchProduct();
  }
  const { spinItem, energy } = player;
  return {
    success: true,
    message: `You have bought ${quantity} ${product === SHOP_TYPES.spin ? 'spins' : 'energy'}.`,
    data: { spinItem, energy, zibu: zibuOf(call, userId) },
  };
});

const upgradeBuilding = on(gameRoutes.upgradeBuilding, (call) => {
  const { player } = playerWithCharacter(call);
  const { buildings } = player;
  const [current = FIRST_BUILDING] = buildings;
  if (current === FIRST_BUILDING + BUILDING_COUNT - 1) {
    throw refuse('LAST_BUILDING', 'You have the last home already.');
  }
  if (call.body.buildingId === current) {
    // They did so on another phone.
    throw refuse('OWN_BUILDING', 'You have moved in already.');
  }
  if (call.body.buildingId !== current + 1) {
    throw refuse('NOT_NEXT_BUILDING', 'This is not the next building.');
  }
  spend(player, 'dol', buildingPrice(current));
  buildings.unshift(current + 1);
  return {
    success: true,
    message: 'You have moved into your next home.',
    data: { buildings, dol: player.dol },
  };
});

export const shopOperations = [buyBeauty, buyItem, upgradeBuilding];
