/**
 * The browser's Back, the back button of the phone frame and Escape all act as the back key of a
 * phone. Each arrives as an Escape event in the page, so that an open alert can stop it before it
 * reaches the app.
 */

/** The message that the phone frame around the app sends when its back button is pressed. */
const FRAME_MESSAGE = 'back';

/**
 * Each press of the browser's Back uses up one entry of the page's history, and a page can add
 * entries only after the user has touched it. So each touch fills them up to this number.
 */
const RESERVE = 8;

const depth = (): number => (typeof history.state?.back === 'number' ? history.state.back : 0);

const press = () =>
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));

/** Calls back at each press. The returned function stops listening. */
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

  // With Escape the user may also have cancelled a half-typed word, or closed a dialog of the browser. The
  // page then gets only the `keyup`, and must not go back.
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
