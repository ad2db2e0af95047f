/** Stands beside the app, since an open window takes everything below it from screen readers. */
const region = document.createElement('div');
region.ariaLive = 'polite';
// At the page's top: below the app it would make the page a pixel too high, and focus could then shift everything.
Object.assign(region.style, {
  position: 'absolute',
  top: '0',
  width: '1px',
  height: '1px',
  overflow: 'hidden',
});

// In a closed shadow tree, so that a search in the page finds each text only where the user sees it.
const host = document.createElement('div');
host.attachShadow({ mode: 'closed' }).append(region);
document.body.append(host);

/** Has a screen reader say what has just appeared. */
export function announce(text: string): void {
  // A new element each time: the same text again would be no change.
  const words = document.createElement('p');
  words.textContent = text;
  region.replaceChildren(words);
}
