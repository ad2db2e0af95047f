import { type ComponentType, useEffect } from 'react';
import { fetchUpdate, type UpdateReports, type UpdateStatus } from './updateService';

export interface UpdateOptions {
  installMode: 'onNextStart';
  deploymentKey: string;
  checkFrequency: 'onAppStart';
}

let deploymentKey = '';
let check: Promise<UpdateStatus> | undefined;
const listeners = new Set<UpdateReports>();

const startCheck = () =>
  fetchUpdate(deploymentKey, {
    onStatus: (status) => {
      for (const { onStatus } of listeners) onStatus?.(status);
    },
    onProgress: (share) => {
      for (const { onProgress } of listeners) onProgress?.(share);
    },
  }).catch((): UpdateStatus => 'failed');

/**
 * Looks for an update and downloads it, once at each start of the app: all callers share one check. Never
 * rejects: the last status tells how it ended.
 */
export async function syncUpdates(reports: UpdateReports = {}): Promise<void> {
  listeners.add(reports);
  check ??= startCheck();
  const outcome = await check;
  listeners.delete(reports);
  reports.onStatus?.(outcome);
}

/** Makes the app look for an update when it starts. */
export function withUpdates(App: ComponentType, options: UpdateOptions): ComponentType {
  deploymentKey = options.deploymentKey;
  return function UpdatedApp() {
    useEffect(() => {
      syncUpdates();
    }, []);
    return <App />;
  };
}
