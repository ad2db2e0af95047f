/**
 * The browser's Back, the back button of the phone frame and Escape are one key. All become an
 * Escape that travels through the page, so that an alert can keep it from the app.
 */

/** Sent by the phone frame around the app. */
const FRAME_MESSAGE = 'back';

/**
 * Browsers skip the entries that a page adds to the history without a touch by the user, and take
 * one back at each press without asking. So each touch fills up a small store of them.
 */
const RESERVE = 8;

const depth = (): number => (typeof history.state?.back === 'number' ? history.state.back : 0);

const press = () =>
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));

/** Until the returned function is called. */
export function listenForBack(onBack: () => void): () => void {
  const listening = new AbortController();
  const { signal } = listening;
  const early = { signal, capture: true };
  let last = depth();
  let escapeIsDown = false;

  const refill = () => {
    if (!navigator.userActivation?.isActive) return;
    for (let entry = depth() + 1; entry <= RESERVE; entry += 1) {
      history.pushState({ back: entry }, '');
    }
    last = depth();
  };

  const noteKey = (event: KeyboardEvent) => {
    refill();
    escapeIsDown = event.key === 'Escape' && !event.isComposing;
  };

  // An Escape that gave up a half-typed word, or closed a window of the browser's own, is no Back.
  const dropStrayEscape = (event: KeyboardEvent) => {
    if (!event.isTrusted || event.key !== 'Escape') return;
    if (!escapeIsDown) event.stopImmediatePropagation();
    escapeIsDown = false;
  };

  window.addEventListener('pointerup', refill, early);
  window.addEventListener('keydown', noteKey, early);
  window.addEventListener('keyup', dropStrayEscape, early);
  window.addEventListener('keyup', ({ key }) => key === 'Escape' && onBack(), { signal });
  window.addEventListener(
    'message',
    ({ data, source }) => source === window.parent && data === FRAME_MESSAGE && press(),
    { signal },
  );
  window.addEventListener(
    'popstate',
    () => {
      const wentBack = depth() < last;
      last = depth();
      if (wentBack) press();
    },
    { signal },
  );

  return () => {
    listening.abort();
    history.go(-depth());
  };
}
