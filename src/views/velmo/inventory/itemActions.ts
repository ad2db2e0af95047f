import type { GameItem } from '@/api/contract/gameRecords';
import { REPAIR_PRICE_FACTOR, TOP_ITEM_LEVEL } from '@/config/game/gameConstants';
import { repairPrice, upgradePrice } from '@/rules/gameRules';

type Condition = Pick<GameItem, 'level' | 'fightValue'>;

export const canUpgrade = ({ level, fightValue }: Condition, dol: number): boolean =>
  fightValue > 0 && level < TOP_ITEM_LEVEL && dol >= upgradePrice(level);

export const canRepair = ({ level, fightValue }: Condition, zibu: number): boolean =>
  fightValue < REPAIR_PRICE_FACTOR && zibu >= repairPrice(fightValue, level);
