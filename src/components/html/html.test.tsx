import { render, screen, userEvent } from '@testing-library/react-native';
import { openLink } from '@/platform/links';
import { HtmlText } from './HtmlText';
import { parseHtml } from './parseHtml';

jest.mock('@/platform/links', () => ({ openLink: jest.fn() }));

const plain = (text: string) => ({ text, bold: false, link: undefined });

it('reads headings, paragraphs and list items with their bold words and links', () => {
  const html = `
    <h2>1. You &amp; we</h2>
    <p>Plain, <b>bold and <a href="https://velmora.example/?a=1&amp;b=2">linked</a></b>
       again.</p>
    <ul>
      <li>5 &lt; 6</li>
      <li><i>Other</i> tags</li>
    </ul>`;
  expect(parseHtml(html).map(({ kind, runs }) => [kind, ...runs])).toEqual([
    ['heading', plain('1. You & we')],
    [
      'paragraph',
      plain('Plain, '),
      { text: 'bold and ', bold: true, link: undefined },
      { text: 'linked', bold: true, link: 'https://velmora.example/?a=1&b=2' },
      plain(' again.'),
    ],
    ['item', plain('5 < 6')],
    ['item', plain('Other'), plain(' tags')],
  ]);
});

it('reads what others write: boxes around paragraphs, line breaks, and code that nobody should see', () => {
  const html =
    '<div class="news">\n<style>p { color: red }</style><p>One<br/>two <strong>three</strong></p></div>' +
    '<script>steal()</script><div>Four</div>';
  const texts = parseHtml(html).map(({ runs }) => runs.map(({ text }) => text).join(''));
  expect(texts).toEqual(['One\ntwo three', 'Four']);
});

it.each(['no tags at all', '5 < 6 & 7', 'a <b>bold</b> start'])('keeps all words of %p', (html) => {
  const words = parseHtml(html).flatMap(({ runs }) => runs.map(({ text }) => text));
  expect(words.join('')).toBe(html.replace(/<\/?b>/g, ''));
});

it('opens a link outside the app, with the address that the text gives', async () => {
  render(<HtmlText html='<p>Write to <a href="mailto:help@velmora.example">us</a>.</p>' />);
  await userEvent.press(screen.getByRole('link', { name: 'us' }));
  expect(openLink).toHaveBeenCalledWith('mailto:help@velmora.example');
});
