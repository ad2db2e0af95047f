import type { ServiceNotice } from '@/api/contract/notices';
import type { NoticeRow } from '@/database';

/** Notices are shown as HTML. A title or content in plain text is wrapped in these. */
const TITLE_OPENING = '<p class="title">';
const CONTENT_OPENING = '<p class="content">';
const CLOSING = '</p>';

/** The service writes quoted words as `<word>` with the backticks, which would be read as a tag. */
const withPlainQuotes = (text: string) => text.replace(/`<|>`/g, "'");

function asMarkup(text: string, opening: string): string {
  const readable = withPlainQuotes(text);
  return readable.includes('<') ? readable : opening + readable + CLOSING;
}

export const toNoticeRow = (notice: ServiceNotice, language: string): NoticeRow => ({
  // The service sends some times as text.
  timestamp: Number(notice.timestamp),
  title: asMarkup(notice.title, TITLE_OPENING),
  content: asMarkup(notice.content, CONTENT_OPENING),
  language,
});
