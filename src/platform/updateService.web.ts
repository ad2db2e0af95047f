import type { UpdateStatus } from './updates';

export const nameDeployment = async (_key: string): Promise<void> => undefined;

/** A page is new each time it is loaded. */
export const fetchUpdate = async (): Promise<UpdateStatus> => 'upToDate';
