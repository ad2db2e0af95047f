import { useTimeout } from './useTimeout';

/** How long a form shows that it has succeeded. */
const SHOWN_MS = 3000;

/** Opens the next screen a moment after success, unless the user has left by then. */
export const useAutoAdvance = (isDone: boolean, openNext: () => void, shownMs = SHOWN_MS): void =>
  useTimeout(openNext, isDone ? shownMs : null);
