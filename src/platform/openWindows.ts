import { createContext, type ReactNode } from 'react';
import { createPresence } from './presence';

export interface OpenWindow {
  /** False for a cover: the messages below can be read through it. */
  showsMessages: boolean;
}

const windows = createPresence<OpenWindow>();

export const addOpenWindow = windows.add;
export const isWindowOpen = (): boolean => windows.all().length > 0;

/** The window in front, if one is open. */
export const useFrontWindow = (): OpenWindow | undefined =>
  windows
    .useAll()
    .filter(({ showsMessages }) => showsMessages)
    .at(-1);

/**
 * The message that the app shows at the moment. A phone draws a window above everything else, so
 * the window in front has to draw the message itself.
 */
export const CurrentMessage = createContext<ReactNode>(null);
