/** What the game's popup can show: a question, or the result of an action. */
export const POPUP_KINDS = {
  beautyBox: 'BEAUTY_BOX',
  buySpin: 'BUY_SPIN',
  buyEnergy: 'BUY_ENERGY',
  upgradeBuilding: 'UPGRADE_BUILDING',
  energyOffer: 'ENERGY_OFFER',
  spinOffer: 'SPIN_OFFER',
  upgradeItem: 'UPGRADE_ITEM',
  repairItem: 'REPAIR_ITEM',
  startActivity: 'START_ACTIVITY',
  cancelActivity: 'CANCEL_ACTIVITY',
  success: 'SUCCESS',
  itemObtained: 'ITEM_OBTAINED',
  failure: 'FAILURE',
  spinFailure: 'SPIN_FAILURE',
  match: 'MATCH',
  sessionExpired: 'SESSION_EXPIRED',
} as const;

/** What the purchase window sells. */
export type PurchaseKind = (typeof POPUP_KINDS)['beautyBox' | 'buySpin' | 'buyEnergy'];

/** Marks the popup of a failed fight. Closing it unlocks the game's buttons again. */
export const FIGHT_MARKER = 'fight';
