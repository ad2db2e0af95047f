import type { ServiceNotice } from '@/api/contract/notices';
import type { NoticeRow } from '@/database';

/** Titles and contents are simple HTML; plain text gets an element of its own. */
const TITLE_OPENING = '<p class="title">';
const CONTENT_OPENING = '<p class="content">';
const CLOSING = '</p>';

/** The service puts words in quotes like `<this>`, which would read as a tag. */
const withPlainQuotes = (text: string) => text.replace(/`<|>`/g, "'");

function asMarkup(text: string, opening: string): string {
  const readable = withPlainQuotes(text);
  return readable.includes('<') ? readable : opening + readable + CLOSING;
}

export const toNoticeRow = (notice: ServiceNotice, language: string): NoticeRow => ({
  timestamp: notice.timestamp,
  title: asMarkup(notice.title, TITLE_OPENING),
  content: asMarkup(notice.content, CONTENT_OPENING),
  language,
});
