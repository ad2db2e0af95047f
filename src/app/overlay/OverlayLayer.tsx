import type { PropsWithChildren } from 'react';
import { GlobalModal } from './GlobalModal';
import { ToastLayer } from './ToastLayer';

/** Draws the app, and above it the popup and the toast that any part of the app can show. */
export const OverlayLayer = ({ children }: PropsWithChildren) => (
  <ToastLayer>
    {children}
    <GlobalModal />
  </ToastLayer>
);
