/**
 * The part of HTML that our documents and notices use: headings, paragraphs, lists, line breaks, bold
 * words and links.
 */

export interface TextRun {
  text: string;
  bold: boolean;
  /** The address of a link, as the document gives it. */
  link?: string;
}

interface TextBlock {
  kind: 'heading' | 'paragraph' | 'item';
  /** The position in the document, which also serves as the block's key. */
  at: number;
  runs: TextRun[];
}

const BLOCKS = new Map<string, TextBlock['kind']>([
  ['h1', 'heading'],
  ['h2', 'heading'],
  ['h3', 'heading'],
  ['p', 'paragraph'],
  ['div', 'paragraph'],
  ['li', 'item'],
]);

const SIGNS: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: '\u00a0' };

const withSigns = (text: string): string =>
  text.replace(/&(?:#(\d{1,6})|([a-z]+));/g, (entity, code?: string, name = '') =>
    code ? String.fromCodePoint(Number(code)) : (SIGNS[name] ?? entity),
  );

const linkOf = (attributes: string): string | undefined => {
  const [, link] = /\bhref\s*=\s*["']([^"']*)["']/i.exec(attributes) ?? [];
  return link === undefined ? undefined : withSigns(link);
};

/** Their content is not for readers. */
const CODE = /<(script|style)\b[^>]*>.*?<\/\1>/gis;

const hasWords = ({ runs }: TextBlock) => runs.some(({ text }) => text.trim());

/** Drops other tags but keeps their text. Text outside of any block becomes a paragraph. */
export function parseHtml(html: string): TextBlock[] {
  const blocks: TextBlock[] = [];
  let open: TextBlock | undefined;
  let bold = false;
  let link: string | undefined;

  const begin = (kind: TextBlock['kind'], at: number) => {
    open = { kind, at, runs: [] };
    blocks.push(open);
    return open;
  };

  for (const part of html.replace(CODE, '').matchAll(/<(\/?)([a-z]\w*)([^>]*)>|<|[^<]+/gi)) {
    const [source, slash, tag, attributes = ''] = part;
    const name = tag?.toLowerCase();
    const kind = name && BLOCKS.get(name);
    if (name === 'b' || name === 'strong') bold = !slash;
    else if (name === 'a') link = slash ? undefined : linkOf(attributes);
    else if (name === 'br') open?.runs.push({ text: '\n', bold, link });
    else if (kind && slash) open = undefined;
    else if (kind) begin(kind, part.index);
    else if (!name && (open || source.trim())) {
      const text = withSigns(source.replace(/[ \t\r\n]+/g, ' '));
      (open ?? begin('paragraph', part.index)).runs.push({ text, bold, link });
    }
  }
  return blocks.filter(hasWords);
}
