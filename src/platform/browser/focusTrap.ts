import { DOUBLE_PRESS_MS } from '@/config/theme';
import { DOUBLE_PRESS_REACH, openingTouch } from '../doublePress';

/**
 * The page has layers: the app, and above it its open windows. The one in front traps the focus: nothing else
 * can be reached by finger, key or screen reader. React Native's own modal for browsers would keep the focus
 * until it has faded out, and then take it away from a field in which the user is already typing.
 */

const app = document.getElementById('root');
let layers: readonly HTMLElement[] = app ? [app] : [];

function arrange(next: readonly HTMLElement[]): void {
  layers = next;
  for (const layer of layers) layer.inert = layer !== layers.at(-1);
}

/** Covers the whole page. */
const WHOLE = { position: 'fixed', inset: '0', zIndex: '9999' };

export function createLayer(): HTMLElement {
  const layer = document.createElement('div');
  layer.role = 'dialog';
  layer.ariaModal = 'true';
  layer.tabIndex = -1;
  Object.assign(layer.style, WHOLE, { display: 'flex', outline: 'none' });
  return layer;
}

/** Puts the layer in front, with the focus in it. The returned function gives the focus back. */
export function trapFocus(layer: HTMLElement): () => void {
  const before = document.activeElement;
  arrange([...layers, layer]);
  if (!layer.contains(document.activeElement)) layer.focus();

  return () => {
    layer.inert = true;
    arrange(layers.filter((other) => other !== layer));
    if (before instanceof HTMLElement) before.focus();
  };
}

/** Stops all presses that would reach the page around it. */
function createShield(): HTMLElement {
  const shield = document.createElement('div');
  Object.assign(shield.style, WHOLE);
  // Otherwise the press would blur the focused field.
  shield.addEventListener('mousedown', (event) => event.preventDefault());
  return shield;
}

/**
 * While a window fades away, a phone still sends it every press. In a browser they would reach what is below,
 * where the second one of a double press could hit another button. A shield under the layer stops them, until
 * the returned function removes it.
 */
export function blockPresses(layer: HTMLElement): () => void {
  const shield = createShield();
  layer.before(shield);
  return () => shield.remove();
}

/**
 * The same for a window that has just opened: the shield lies above it, as `createPressGuard` says. Keys and screen
 * readers reach all buttons.
 */
export function blockFirstPresses(layer: HTMLElement): () => void {
  const shield = createShield();
  const first = openingTouch();
  if (first) {
    const size = `${2 * DOUBLE_PRESS_REACH}px`;
    const [left, top] = [first.x, first.y].map((at) => `${at - DOUBLE_PRESS_REACH}px`);
    Object.assign(shield.style, {
      inset: 'auto',
      left,
      top,
      width: size,
      height: size,
      borderRadius: '50%',
    });
  }
  layer.after(shield);
  const timer = setTimeout(() => shield.remove(), DOUBLE_PRESS_MS);
  return () => {
    clearTimeout(timer);
    shield.remove();
  };
}
