import type { NoticeAnswer, ServiceNotice } from '@/api/contract/notices';
import { cancelPendingRequests } from '@/api/http';
import type { NoticeRow } from '@/database';
import { fetchNotices, markNoticesSeen } from './fetchNotices';

let mockTable: NoticeRow[] = [];

jest.mock('@/database', () => ({
  noticeRepository: {
    getByLanguage: async (_: string, language: string) =>
      mockTable.filter((row) => row.language === language),
    createMany: async (_: string, rows: NoticeRow[]) => mockTable.push(...rows),
    deleteAll: async () => {
      mockTable = [];
    },
  },
}));

const notice = (timestamp: number, content = `<b>${timestamp}</b>`): ServiceNotice => ({
  timestamp,
  title: `<i>${timestamp}</i>`,
  content,
});

const row = (timestamp: number, language = 'en'): NoticeRow => ({ ...notice(timestamp), language });

const serviceAnswers = (body?: Partial<NoticeAnswer>, status = 200) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(body), { status }));

const stamps = (rows: readonly NoticeRow[]) => rows.map(({ timestamp }) => timestamp);

beforeEach(async () => {
  await markNoticesSeen();
  mockTable = [row(1), row(7, 'de'), row(2)];
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

it('stores new notices and lists the newest first', async () => {
  const fetched = serviceAnswers({ success: true, data: [notice(4), notice(3), notice(2)] });
  const result = await fetchNotices('NOTICE_SCHEMA');
  expect(fetched.mock.calls[0]?.[0]).toMatch(/\/en\/.*\/2$/);
  expect(result).toMatchObject({ success: true, hasNotice: true });
  expect(stamps(result.notices)).toEqual([4, 3, 2, 2, 1]);
  expect(stamps(mockTable)).toEqual([1, 7, 2, 3, 4]);
});

it('stores a notice once, also when two pages fetch it at the same time', async () => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ success: true, data: [notice(3)] }));
  await Promise.all([fetchNotices('NOTICE_SCHEMA'), fetchNotices('NOTICE_SCHEMA')]);
  expect(stamps(mockTable)).toEqual([1, 7, 2, 3]);
});

it('doesn’t show the notices of the last language to a user who has changed it meanwhile', async () => {
  serviceAnswers();
  const [, german] = await Promise.all(
    ['en', 'de'].map((language) => fetchNotices('NOTICE_SCHEMA', language)),
  );
  expect(german?.notices).toEqual([row(7, 'de')]);
});

it('keeps a late answer from the next user of the phone, who gets all notices', async () => {
  let answer = () => {};
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async () => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    return Response.json({ success: true, data: [notice(3)] });
  });
  const late = fetchNotices('NOTICE_SCHEMA');
  await new Promise(setImmediate);
  cancelPendingRequests();
  mockTable = [];
  serviceAnswers({ success: true, data: [notice(3), notice(2), notice(1)] });
  const next = fetchNotices('NOTICE_SCHEMA');
  answer();
  expect(await late).toMatchObject({ success: false });
  expect(stamps((await next).notices)).toEqual([3, 2, 1]);
  expect(stamps(mockTable)).toEqual([1, 2, 3]);
});

it('replaces every language when the service says so', async () => {
  serviceAnswers({ success: true, reset: true, data: [notice(9), notice(2)] });
  const result = await fetchNotices('NOTICE_SCHEMA');
  expect(stamps(result.notices)).toEqual([9, 2]);
  expect(mockTable).toEqual([row(2), row(9)]);
});

it('gives the stored notices when there are no new ones', async () => {
  serviceAnswers({ success: true, data: [] });
  expect(await fetchNotices('NOTICE_SCHEMA')).toEqual({
    success: true,
    hasNotice: false,
    notices: [row(2), row(1)],
  });
});

it('counts notices as new until the user has seen them, also if they were stored long ago', async () => {
  serviceAnswers({ success: true, data: [notice(3)] });
  await fetchNotices('NOTICE_SCHEMA');
  const nextVisit = () => {
    serviceAnswers({ success: true, data: [] });
    return fetchNotices('NOTICE_SCHEMA');
  };
  const { hasNotice, notices } = await nextVisit();
  expect(hasNotice).toBe(true);
  expect(stamps(notices)).toEqual([3, 2, 1]);
  await markNoticesSeen();
  expect(await nextVisit()).toMatchObject({ hasNotice: false });
});

it.each([
  ['a refusal', { success: false }],
  ['an answer without a body', undefined],
])('gives the stored notices after %s', async (_, body) => {
  serviceAnswers(body);
  expect(await fetchNotices('NOTICE_SCHEMA')).toEqual({
    success: true,
    hasNotice: false,
    notices: [row(1), row(2)],
  });
});

it('accepts a time that is sent as text', async () => {
  const known = { ...notice(2), timestamp: '2' };
  const fresh = { ...notice(3), timestamp: '3' };
  serviceAnswers({ success: true, data: JSON.parse(JSON.stringify([fresh, known])) });
  await fetchNotices('NOTICE_SCHEMA');
  expect(mockTable).toEqual([row(1), row(7, 'de'), row(2), row(3)]);
});

it.each([
  ['an object in place of the list', { success: true, reset: true, data: {} }, 200],
  [
    'a notice without text',
    { success: true, reset: true, data: [{ timestamp: 1, title: 'a' }] },
    200,
  ],
  ['an error status', { success: true, data: [] }, 500],
])('keeps all stored notices after %s', async (_, body, status) => {
  serviceAnswers(body as unknown as NoticeAnswer, status);
  expect(await fetchNotices('NOTICE_SCHEMA')).toMatchObject({
    success: false,
    hasNotice: false,
    notices: [],
    error: expect.any(Error),
  });
  expect(mockTable).toHaveLength(3);
});

it('turns plain text into HTML and keeps HTML as it is', async () => {
  serviceAnswers({
    success: true,
    data: [notice(5, 'Read `<Terms>` first'), notice(6, '<b>Hello</b>')],
  });
  const { notices } = await fetchNotices('NOTICE_SCHEMA', 'fr');
  expect(notices.map(({ content }) => content)).toEqual([
    expect.stringMatching(/^<p[^>]*>Read 'Terms' first<\/p>$/),
    '<b>Hello</b>',
  ]);
});
