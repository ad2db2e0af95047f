import type { PropsWithChildren } from 'react';
import { GlobalModal } from './GlobalModal';
import { ToastLayer } from './ToastLayer';

/** Messages above every screen, and the dialog above them. */
export function OverlayLayer({ children }: PropsWithChildren) {
  return (
    <>
      <ToastLayer>{children}</ToastLayer>
      <GlobalModal />
    </>
  );
}
