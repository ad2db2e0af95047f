/*
 * Puts an error boundary around an overlay's content. The fallback passes one callback to the
 * dialog, which joins the owner's `close` with the boundary's own `retry`.
 */
import type { PropsWithChildren } from 'react';
import { generalErrorText } from '@/locales/messages';
import { useTranslation } from '@/locales/useTranslation';
import { AppText } from './AppText';
import { ConfirmDialog } from './ConfirmDialog';
import { confirmModalStyles } from './confirmModalStyles';
import { ErrorBoundary } from './ErrorBoundary';

/** For an overlay above the screens. If it fails, a dialog says so, whose button closes the overlay. */
export const OverlayBoundary = ({ close, children }: PropsWithChildren<{ close: () => void }>) => (
  <ErrorBoundary
    what="an overlay"
    fallback={(retry) => (
      <FailedOverlay
        close={() => {
          // The owner hears first that the overlay has to go, before the boundary is told to try
          // again.
          close();
          retry();
        }}
      />
    )}
  >
    {children}
  </ErrorBoundary>
);

/**
 * A component of its own, so that the `useTranslation` hook doesn't run inside the `fallback`
 * callback.
 */
function FailedOverlay({ close }: { close: () => void }) {
  const { t } = useTranslation();
  return (
    <ConfirmDialog visible buttons={{ confirm: { text: t('Ok'), onPress: close } }}>
      <AppText style={confirmModalStyles.message}>{generalErrorText(t)}</AppText>
    </ConfirmDialog>
  );
}
