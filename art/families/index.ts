import type { Family } from '../drawing';
import { app } from './app';
import { backgrounds } from './backgrounds';
import { fonts } from './fonts';

export const families: Record<string, Family> = { app, backgrounds, fonts };
