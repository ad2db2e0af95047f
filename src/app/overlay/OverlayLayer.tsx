import type { PropsWithChildren } from 'react';
import { GlobalModal } from './GlobalModal';
import { ToastLayer } from './ToastLayer';

/** The app with the dialog that any part of it can raise, and its messages above both. */
export const OverlayLayer = ({ children }: PropsWithChildren) => (
  <ToastLayer>
    {children}
    <GlobalModal />
  </ToastLayer>
);
