interface FaqEntry {
  /** Tells the entry from the others of its list. */
  _id: string;
  /** The question, as plain text. */
  title: string;
  /** The answer, as HTML. */
  content: string;
}

export type FaqList = readonly FaqEntry[];
