import type { WhitepaperPicture } from './pictures';
import type { TeamPortrait } from './teamPortraits';

/** What a chapter is made of. A plain text is a paragraph, and so is a pair of them. */
export type ChapterElement =
  | string
  | readonly [string, string]
  | { heading: string }
  /** One of the few sentences that the reader should remember. */
  | { takeaway: string }
  | { number: 1 | 2 | 3 | 4 | 5; text: string }
  | { picture: WhitepaperPicture; caption: string }
  | { team: readonly TeamCard[] };

/** A made-up person behind the whitepaper. */
interface TeamCard {
  portrait: TeamPortrait;
  name: string;
  role: string;
}

/** The whitepaper in one language. */
export interface WhitepaperText {
  textSize: number;
  nameSize: number;
  chapters: readonly (readonly ChapterElement[])[];
}
