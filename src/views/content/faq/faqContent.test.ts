import { parseHtml } from '@/components/html/parseHtml';
import { faqContent, loadFaq } from './faqContent';

test.each([
  ['en', 25],
  ['vi', 23],
  ['zh', 23],
  ['ko', 23],
  ['id', 23],
] as const)('the questions in %s are whole', async (language, count) => {
  const list = await faqContent[language]();
  expect(new Set(list.map(({ _id }) => _id)).size).toBe(count);
  for (const { title, content } of list) {
    expect(title).toMatch(/[?？]$/);
    expect(content).toMatch(/^(<(p|ul)>.*<\/\2>)+$/);
    const words = parseHtml(content).flatMap(({ runs }) => runs.map(({ text }) => text));
    expect(words.join('')).not.toMatch(/[<>]/);
  }
});

test('other languages get the English questions', async () => {
  const en = await faqContent.en();
  for (const language of ['fr', 'zh_TW', 'toString']) expect(await loadFaq(language)).toBe(en);
  expect(await loadFaq('ko')).not.toBe(en);
});
