import type { UpdateReports, UpdateStatus } from './updateService';

/** The browser loads the newest version with each visit, so there is nothing to update. */
export const fetchUpdate = async (_key: string, _: UpdateReports): Promise<UpdateStatus> =>
  'upToDate';
