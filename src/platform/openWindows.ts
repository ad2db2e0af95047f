import { createContext, type ReactNode } from 'react';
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

/**
 * The toast that the app shows at the moment. A phone draws a window above everything else, so the
 * window in front has to draw the toast itself.
 */
export const CurrentToast = createContext<ReactNode>(null);
