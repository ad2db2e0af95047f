import type { Family } from '../drawing';
import { account } from './account';
import { app } from './app';
import { backgrounds } from './backgrounds';
import { fonts } from './fonts';
import { icons } from './icons';
import { luckyBox } from './luckyBox';
import { social } from './social';
import { tabs } from './tabs';
import { wallet } from './wallet';

export const families: Record<string, Family> = {
  account,
  app,
  backgrounds,
  fonts,
  icons,
  luckyBox,
  social,
  tabs,
  wallet,
};
