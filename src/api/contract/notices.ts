/** A notice as the service sends it, the newest first in every answer. */
export interface ServiceNotice {
  timestamp: number;
  title: string;
  content: string;
}

export interface NoticeAnswer {
  success: boolean;
  data: ServiceNotice[];
  /** The list takes the place of all notices that the phone holds, in every language. */
  reset?: boolean;
}

/** Asked by GET: the service leaves out as many notices, from the oldest on, as the phone holds. */
export const noticePath = (language: string, storedCount: number | string) =>
  `/notices/${language}/after/${storedCount}`;
