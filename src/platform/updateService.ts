import type { UpdateReports, UpdateStatus } from './updates';

/** The deployment whose updates this build takes, as the update service is told it. */
const DEPLOYMENT = 'deployment-key';

export async function nameDeployment(key: string): Promise<void> {
  const updates = await import('expo-updates');
  if (updates.isEnabled) await updates.setExtraParamAsync(DEPLOYMENT, key);
}

/**
 * Downloads what the service offers. The client checks each update against the certificate in the
 * build before it keeps it, and runs it from the next start on. A build without service and
 * certificate (see app.config.js) has nothing to ask.
 */
export async function fetchUpdate({ onStatus, onProgress }: UpdateReports): Promise<UpdateStatus> {
  const updates = await import('expo-updates');
  if (!updates.isEnabled) return 'upToDate';

  onStatus?.('checking');
  const { isAvailable } = await updates.checkForUpdateAsync();
  if (!isAvailable) return 'upToDate';

  onStatus?.('downloading');
  const progress = updates.addUpdatesStateChangeListener(({ context }) =>
    onProgress?.(context.downloadProgress),
  );
  try {
    const { isNew } = await updates.fetchUpdateAsync();
    return isNew ? 'installedForNextStart' : 'upToDate';
  } finally {
    progress.remove();
  }
}
