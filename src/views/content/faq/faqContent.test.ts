import { parseHtml } from '@/components/html/parseHtml';
import { KOVA_SIGN } from '@/config/walletAssetKinds';
import { classForScore, FIRST_KEPT_HUNDRED } from '@/rules/attendanceScore';
import { settlementFee, TOKENIZING_FEES, transferFee } from '@/rules/fees';
import { getMaxInfo } from '@/rules/transferLimits';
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

test.each(Object.entries(faqContent))(
  'the answers in %s name the fees and limits',
  async (_, load) => {
    const answers = new Map((await load()).map(({ _id, content }) => [_id, content]));
    expect(answers.get('sending')).toContain(` ${transferFee()}${KOVA_SIGN}`);
    expect(answers.get('tokenizing')).toContain(` ${TOKENIZING_FEES.KOVA}%`);
    expect(answers.get('land')).toContain(` ${settlementFee()}${KOVA_SIGN}`);
    // The English questions have one of its own for the limits.
    const limits = answers.get('limit') ?? answers.get('attendance');
    for (const score of [0, 1, FIRST_KEPT_HUNDRED]) {
      const limit = getMaxInfo(0, classForScore(score)).maxTransfer.toLocaleString('en');
      expect(limits).toContain(` ${limit}${KOVA_SIGN}`);
    }
  },
);

test('other languages get the English questions', async () => {
  const en = await faqContent.en();
  for (const language of ['fr', 'zh_TW', 'toString']) expect(await loadFaq(language)).toBe(en);
  expect(await loadFaq('ko')).not.toBe(en);
});
