export type UpdateStatus =
  'checking' | 'downloading' | 'installedForNextStart' | 'upToDate' | 'failed';

export interface UpdateReports {
  onStatus?(status: UpdateStatus): void;
  /** From 0 to 1. */
  onProgress?(share: number): void;
}

/** The field in which the app tells the update service which updates are meant for this build. */
const DEPLOYMENT = 'deployment-key';

/**
 * Updates over the air: downloads a new version of the app's code if the service offers one. It runs from
 * the next start on, and only if its signature fits the certificate in this build. A build without a
 * certificate (see app.config.js) doesn't ask for updates.
 */
export async function fetchUpdate(
  deploymentKey: string,
  { onStatus, onProgress }: UpdateReports,
): Promise<UpdateStatus> {
  const updates = await import('expo-updates');
  if (!updates.isEnabled) return 'upToDate';

  onStatus?.('checking');
  await updates.setExtraParamAsync(DEPLOYMENT, deploymentKey);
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
