/**
 * The layers of the page: the app, and above it its open windows. Only the one in front can be
 * reached by finger, key or screen reader. React Native's own window for browsers would keep the focus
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

/** Puts the layer in front. The returned function gives the focus back to what had it before. */
export function holdFront(layer: HTMLElement): () => void {
  const before = document.activeElement;
  arrange([...layers, layer]);
  if (!layer.contains(document.activeElement)) layer.focus();

  return () => {
    layer.inert = true;
    arrange(layers.filter((other) => other !== layer));
    if (before instanceof HTMLElement) before.focus();
  };
}

/**
 * While a window fades away, a phone still sends it every press. Here they would reach what is below,
 * so that the second one of a double press could press another button. This stops them under the
 * layer. The returned function ends that.
 */
export function stopPresses(layer: HTMLElement): () => void {
  const shield = document.createElement('div');
  Object.assign(shield.style, WHOLE);
  // The field in use keeps the focus.
  shield.addEventListener('mousedown', (event) => event.preventDefault());
  layer.before(shield);
  return () => shield.remove();
}
