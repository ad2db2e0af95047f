/*
 * Describes as data the popups that ask the player to confirm something: a text, an optional price
 * and a function that builds the action. Nothing is dispatched here. A request receives the popup,
 * the credentials and the player, and returns an action, or a promise of one where the shop's id
 * has to be read from the local database first. Purchases and the beauty box need that id, while
 * the other questions manage with the popup and the credentials.
 */
import type { ImageSourcePropType } from 'react-native';
import type { GameUser } from '@/api/contract/gameRecords';
import type { GameSessionCredentials } from '@/api/contract/gameRoutes';
import { FIRST_BUILDING, SHOP_TYPES, type ShopType } from '@/config/game/gameIds';
import { POPUP_KINDS } from '@/config/game/popups';
import { readGameList } from '@/database/gameRealmCache';
import { GAME_ITEM_SCHEMA } from '@/database/gameSchemas';
import { buildingPrice, repairPrice, upgradePrice } from '@/rules/gameRules';
import type { AppAction } from '@/store/actionTypes';
import { gameActions } from '@/store/game/gameActions';
import { iconDol, iconWalkToken } from '@/views/velmo/components/gameIcons';
import type { PopupKind, PopupProps } from './popupProps';

/**
 * Each field may be missing, hence the defaults wherever a price or a request reads one.
 */
type Player = Partial<GameUser>;

export interface Price {
  amount: number;
  currency: 'dol' | 'zibu';
}

export interface Question<Kind extends PopupKind> {
  text: string;
  price?: (popup: PopupProps<Kind>['popup'], player: Player) => Price;
  /** The player can confirm only with enough money for the price. */
  needsPrice?: true;
  /** There is nothing to decide, so it has no cancel button. */
  isOffer?: true;
  /** Locks the game until a screen has shown the result. */
  locks?: true;
  /** Rejects when it can't be sent. */
  request: (
    popup: PopupProps<Kind>['popup'],
    credentials: GameSessionCredentials,
    player: Player,
  ) => AppAction | Promise<AppAction>;
}

/**
 * The record is typed by the currencies of Price, so a currency added there does not compile until
 * it has a name and an icon here.
 */
export const CURRENCIES: Readonly<
  Record<Price['currency'], { name: string; icon: ImageSourcePropType }>
> = {
  dol: { name: 'Dol', icon: iconDol },
  zibu: { name: 'Zibu', icon: iconWalkToken },
};

/** The shop's id for what it sells. Read at each purchase, because the lists are replaced. */
async function idInShop(type: ShopType): Promise<number> {
  // The list may be undefined or may lack the type. Both cases end in the throw below, which
  // rejects the promise of the request.
  const rows = await readGameList(GAME_ITEM_SCHEMA);
  const row = rows?.find((one) => one.type === type);
  if (!row) throw new Error(`The shop has no "${type}".`);
  return row.id;
}

/**
 * The type is fixed when the table below is built, but the id is looked up only when the request
 * runs.
 */
const buying =
  (type: ShopType): Question<'BUY_SPIN' | 'BUY_ENERGY'>['request'] =>
  async ({ quantity }, { userId, gameToken }) =>
    gameActions.buyItem({ userId, gameToken, itemId: await idInShop(type), quantity });

/**
 * Both offers share this request, which carries neither the kind of offer nor an amount.
 */
const updating: Question<'ENERGY_OFFER' | 'SPIN_OFFER'>['request'] = (
  _,
  { userId, userToken, gameToken },
) => gameActions.updateSpinEnergy({ userId, token: userToken, gameToken });

/** The confirmations before the game's service does something that costs or ends something. */
export const questions = {
  [POPUP_KINDS.beautyBox]: {
    text: 'Open a beauty box? It holds a new face, hair or skin.',
    // A player without beauty data is sent as gender 0. There is no quantity, unlike in the other
    // purchases.
    request: async (_, credentials, { beauty }) =>
      gameActions.buyBeauty({
        ...credentials,
        gender: beauty?.gender ?? 0,
        itemId: await idInShop(SHOP_TYPES.beautyBox),
      }),
  },
  [POPUP_KINDS.buySpin]: { text: 'Buy these spins?', request: buying(SHOP_TYPES.spin) },
  [POPUP_KINDS.buyEnergy]: { text: 'Buy this energy?', request: buying(SHOP_TYPES.energy) },
  [POPUP_KINDS.upgradeBuilding]: {
    text: 'Move into the next home?',
    // The first building counts as the current home. Two defaults are needed: one for a player
    // without a list, the other for an empty list. Both lead to the price for FIRST_BUILDING.
    price: (_, { buildings: [current = FIRST_BUILDING] = [] }) => ({
      amount: buildingPrice(current),
      currency: 'dol',
    }),
    needsPrice: true,
    // The building sent is the one in the popup, whereas the price above is worked out from the
    // current home.
    request: ({ param }, credentials) =>
      gameActions.upgradeBuilding({ ...credentials, buildingId: param }),
  },
  [POPUP_KINDS.energyOffer]: { text: 'You got free energy.', isOffer: true, request: updating },
  [POPUP_KINDS.spinOffer]: { text: 'You got free spins.', isOffer: true, request: updating },
  [POPUP_KINDS.upgradeItem]: {
    text: 'Upgrade this item? If that fails, the item may lose a level. A lucky charm prevents that.',
    // Depends on the item's level alone, while a repair also takes the fight value into account.
    price: ({ param }) => ({ amount: upgradePrice(param.level), currency: 'dol' }),
    request: ({ param }, { userId, gameToken }) =>
      gameActions.upgradesItem({
        userId,
        gameToken,
        itemClass: param.class,
        itemIndex: param.indexItem,
      }),
  },
  [POPUP_KINDS.repairItem]: {
    text: 'Repair this item?',
    // The one price in this table that is in Zibu; the others are in Dol.
    price: ({ param }) => ({
      amount: repairPrice(param.fightValue, param.level),
      currency: 'zibu',
    }),
    // A repair names the item by class and type, an upgrade by class and index, so the two
    // payloads can't be swapped.
    request: ({ param }, { userId, gameToken }) =>
      gameActions.repairItem({
        userId,
        gameToken,
        itemClass: param.class,
        itemType: param.type,
      }),
  },
  [POPUP_KINDS.startActivity]: {
    text: 'Start a workout? It takes ten minutes.',
    request: ({ param }, credentials) =>
      gameActions.getActivities({ ...credentials, actionId: param }),
  },
  [POPUP_KINDS.cancelActivity]: {
    text: 'Stop your workout? You get your energy back, but no reward.',
    request: (_, credentials) => gameActions.cancelActivities(credentials),
  },
  [POPUP_KINDS.match]: {
    text: 'Are you ready to fight? If you lose, an item gets damaged. A shield from the reel protects it.',
    locks: true,
    // The fields are spelled out because this action calls the user token "token". Spreading the
    // credentials would pass it under the wrong name.
    request: ({ param }, { userId, userToken, gameToken }) =>
      gameActions.getMatch({ userId, token: userToken, gameToken, matchId: param }),
  },
} satisfies { [Kind in PopupKind]?: Question<Kind> };
