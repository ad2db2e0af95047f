export interface ServiceNotice {
  timestamp: number;
  title: string;
  content: string;
}

export interface NoticeAnswer {
  success: boolean;
  /** The newest first. */
  data: ServiceNotice[];
  /** Tells the phone to delete all notices that it has, in every language, and keep only these. */
  reset?: boolean;
}

/** The phone says how many notices it has; the service leaves out as many of the oldest ones. */
export const noticePath = (language: string, storedCount: number | string) =>
  `/notices/${language}/after/${storedCount}`;
