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

/** One check, with its download if there is one. Never rejects: the last status tells the outcome. */
export async function syncUpdates(reports: UpdateReports = {}): Promise<void> {
  const outcome = await fetchUpdate(reports).catch((): UpdateStatus => 'failed');
  reports.onStatus?.(outcome);
}

/** The app under the update client: it looks for an update once, when the app starts. */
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
