import { createContext, type ReactNode, useId, useLayoutEffect, useState } from 'react';
import { createObservableList } from './observableList';

export interface OpenWindow {
  /** Whether it draws the toast. A busy overlay doesn't: the toast below can be read through it. */
  showsToast: boolean;
}

const windows = createObservableList<OpenWindow>();

export const addOpenWindow = windows.add;
export const isWindowOpen = (): boolean => windows.all().length > 0;

/** The window in front, if one is open. Busy overlays don't count. */
export const useFrontWindow = (): OpenWindow | undefined =>
  windows
    .useAll()
    .filter(({ showsToast }) => showsToast)
    .at(-1);

/** The windows that wait until they may open by themselves. */
const waiting = createObservableList<string>();

/**
 * For a window that nobody has asked for: gives true once it may open. It waits until the user has closed all others,
 * and those that have waited longer.
 */
export function useTurn(isDue: boolean): boolean {
  const self = useId();
  const [hasTurn, setHasTurn] = useState(false);
  const isNext = waiting.useAll()[0] === self;
  const isCovered = useFrontWindow() !== undefined;
  const isOpen = isDue && (hasTurn || (isNext && !isCovered));
  if (isOpen !== hasTurn) setHasTurn(isOpen);
  const isWaiting = isDue && !isOpen;
  useLayoutEffect(() => (isWaiting ? waiting.add(self) : undefined), [isWaiting, self]);
  return isOpen;
}

/**
 * The toast that the app shows at the moment. A phone draws a window above everything else, so the
 * window in front has to draw the toast itself.
 */
export const CurrentToast = createContext<ReactNode>(null);
