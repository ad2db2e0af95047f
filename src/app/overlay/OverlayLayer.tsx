import type { PropsWithChildren } from 'react';
import { OrderNews } from '@/components/OrderNews';
import { GlobalModal } from './GlobalModal';
import { ToastLayer } from './ToastLayer';

/** Draws the app, and above it the popup and the toast that any part of it can show, and the outcomes of orders. */
export const OverlayLayer = ({ children }: PropsWithChildren) => (
  <ToastLayer>
    {children}
    <GlobalModal />
    <OrderNews />
  </ToastLayer>
);
