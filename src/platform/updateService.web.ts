import type { UpdateStatus } from './updates';

export const nameDeployment = async (_key: string): Promise<void> => undefined;

/** The browser loads the newest version with each visit, so there is nothing to update. */
export const fetchUpdate = async (): Promise<UpdateStatus> => 'upToDate';
