/**
 * The app's page and the windows above it. Only the one in front can be reached by finger, key or
 * screen reader. React Native's own window for browsers keeps the focus until it has faded away, and
 * takes it from the field that the user types in by then.
 */

const app = document.getElementById('root');
let layers: readonly HTMLElement[] = app ? [app] : [];

function arrange(next: readonly HTMLElement[]): void {
  layers = next;
  for (const layer of layers) layer.inert = layer !== layers.at(-1);
}

export function createLayer(): HTMLElement {
  const layer = document.createElement('div');
  layer.role = 'dialog';
  layer.ariaModal = 'true';
  layer.tabIndex = -1;
  Object.assign(layer.style, {
    position: 'fixed',
    inset: '0',
    zIndex: '9999',
    display: 'flex',
    outline: 'none',
  });
  return layer;
}

/** Until the returned function is called: then whatever had the focus before has it again. */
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
