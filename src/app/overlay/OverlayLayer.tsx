import type { PropsWithChildren } from 'react';
import { GlobalModal } from './GlobalModal';
import { ToastLayer } from './ToastLayer';

/** Draws the app, the dialog that any part of it can open, and its messages above both. */
export const OverlayLayer = ({ children }: PropsWithChildren) => (
  <ToastLayer>
    {children}
    <GlobalModal />
  </ToastLayer>
);
