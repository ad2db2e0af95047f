/*
 * Draws the icons of the main tabs. Each drawing goes through one of two wrappers, one for the
 * open tab in full colour and one smaller and paler for the others, so both states come from the
 * same source.
 */
import { friends } from '../character/people';
import { inFolder, picture } from '../drawing';
import { kovaPurse } from '../motifs';
import { emoji, type Place } from '../svg';

/**
 * A margin of 2 surrounds the drawing, as in the smaller version: 2 + 41 + 2 = 45 here, 2 + 31 + 2
 * = 35 there.
 */
const focused = (draw: (given: Place) => string) => picture(45, 45, draw({ x: 2, y: 2, size: 41 }));

/** The same picture, nearly without colour, while another tab is open. */
const resting = (draw: (given: Place) => string) =>
  picture(
    35,
    35,
    `<filter id="pale" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values=".250"/></filter><g filter="url(#pale)" opacity=".650">${draw({ x: 2, y: 2, size: 31 })}</g>`,
  );

const calendar = (given: Place) => emoji('spiral-calendar', given);

/**
 * The land tab has a single picture, which is in full colour although its name lacks the ending of
 * the others.
 */
export const tabs = inFolder('src/static/images/tabs', {
  'main-tab-wallet-focused.png': focused(kovaPurse),
  'main-tab-wallet.png': resting(kovaPurse),
  'main-tab-referral-focused.png': focused(friends),
  'main-tab-referral.png': resting(friends),
  'main-tab-land.png': focused((given) => emoji('world-map', given)),
  'main-tab-attendance-focused.png': focused(calendar),
  'main-tab-attendance.png': resting(calendar),
});
