import { createContext, type ReactNode } from 'react';
import { createPresence } from './presence';

export interface OpenWindow {
  /** Whether the app's messages are drawn in it. A cover lets them show through from below. */
  showsMessages: boolean;
}

const windows = createPresence<OpenWindow>();

export const addOpenWindow = windows.add;
export const isWindowOpen = (): boolean => windows.all().length > 0;

/** The window that the user reads at the moment; none while the screen itself is in front. */
export const useFrontWindow = (): OpenWindow | undefined =>
  windows.useAll().findLast(({ showsMessages }) => showsMessages);

/**
 * The message that the app has for its user. A phone draws each window above everything else, so the
 * one in front has to draw the message itself.
 */
export const CurrentMessage = createContext<ReactNode>(null);
