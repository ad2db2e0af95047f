/*
 * Joins the families of drawings into one record, from which a caller can list them or pick one by
 * name. Importing it loads every family module, so work that these do at their top level runs as
 * well.
 */
import type { Family } from '../drawing';
import { account } from './account';
import { animations } from './animations';
import { app } from './app';
import { attendance } from './attendance';
import { buildings } from './buildings';
import { character } from './character';
import { content } from './content';
import { exchange } from './exchange';
import { fight } from './fight';
import { fightAnimations } from './fightAnimations';
import { flags } from './flags';
import { fonts } from './fonts';
import { gameHeader } from './gameHeader';
import { gameHome } from './gameHome';
import { gameIcons } from './gameIcons';
import { gameLists } from './gameLists';
import { gameMenu } from './gameMenu';
import { gameScenes } from './gameScenes';
import { home } from './home';
import { icons } from './icons';
import { inventory } from './inventory';
import { invited } from './invited';
import { land } from './land';
import { luckyBox } from './luckyBox';
import { map } from './map';
import { poses } from './poses';
import { profile } from './profile';
import { purchase } from './purchase';
import { social } from './social';
import { spinReel } from './spinReel';
import { tabs } from './tabs';
import { team } from './team';
import { transfer } from './transfer';
import { verification } from './verification';
import { wallet } from './wallet';
import { wardrobe } from './wardrobe';
import { whitepaper } from './whitepaper';

/**
 * The shorthand makes each key the name of its import, so renaming an import also renames the
 * family. A new family needs both an import and an entry here. The type checks each value as a
 * Family but accepts any string as a key: looking up an unknown name compiles and gives undefined.
 */
export const families: Record<string, Family> = {
  account,
  animations,
  app,
  attendance,
  buildings,
  character,
  content,
  exchange,
  fight,
  fightAnimations,
  flags,
  fonts,
  gameHeader,
  gameHome,
  gameIcons,
  gameLists,
  gameMenu,
  gameScenes,
  home,
  icons,
  inventory,
  land,
  invited,
  luckyBox,
  map,
  profile,
  poses,
  purchase,
  social,
  spinReel,
  tabs,
  team,
  transfer,
  verification,
  wallet,
  wardrobe,
  whitepaper,
};
