import { type ComponentType, useEffect } from 'react';
import { fetchUpdate, nameDeployment } from './updateService';

export type UpdateStatus =
  'checking' | 'downloading' | 'installedForNextStart' | 'upToDate' | 'failed';

export interface UpdateReports {
  onStatus?(status: UpdateStatus): void;
  /** From 0 to 1. */
  onProgress?(share: number): void;
}

export interface UpdateOptions {
  installMode: 'onNextStart';
  deploymentKey: string;
  checkFrequency: 'onAppStart';
}

/**
 * Looks for an update once, and downloads it. Never rejects: the last status tells how it ended.
 */
export async function syncUpdates(reports: UpdateReports = {}): Promise<void> {
  const outcome = await fetchUpdate(reports).catch((): UpdateStatus => 'failed');
  reports.onStatus?.(outcome);
}

/** Makes the app look for an update once, when it starts. */
export function withUpdates(App: ComponentType, { deploymentKey }: UpdateOptions): ComponentType {
  return function UpdatedApp() {
    useEffect(() => {
      nameDeployment(deploymentKey).then(
        () => syncUpdates(),
        () => undefined,
      );
    }, []);
    return <App />;
  };
}
