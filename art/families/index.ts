import type { Family } from '../drawing';
import { account } from './account';
import { animations } from './animations';
import { app } from './app';
import { backgrounds } from './backgrounds';
import { character } from './character';
import { flags } from './flags';
import { fonts } from './fonts';
import { gameIcons } from './gameIcons';
import { gameScenes } from './gameScenes';
import { icons } from './icons';
import { luckyBox } from './luckyBox';
import { social } from './social';
import { tabs } from './tabs';
import { wallet } from './wallet';
import { wardrobe } from './wardrobe';

export const families: Record<string, Family> = {
  account,
  animations,
  app,
  backgrounds,
  character,
  flags,
  fonts,
  gameIcons,
  gameScenes,
  icons,
  luckyBox,
  social,
  tabs,
  wallet,
  wardrobe,
};
