import { noticePath } from '@/api/contract/notices';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { startServices } from '../start';
import { NOTICES } from './notices';
import { NOTICE_TEXTS } from './texts';

test('a phone gets the notices it lacks in its language, the newest first', async () => {
  const server = await startServices({ port: 0 });
  const ask = async (language: string, storedCount: number | string) => {
    const address = server.origin + SERVICE_PATHS.notice + noticePath(language, storedCount);
    const answer = await fetch(address);
    return answer.ok ? (await answer.json()).data : answer.status;
  };
  const all = NOTICES.get('en') ?? [];
  expect(all.map(({ timestamp }) => -timestamp)).toEqual(
    all.map(({ timestamp }) => -timestamp).sort((a, b) => a - b),
  );
  expect(await ask('en', 0)).toEqual(all);
  expect(await ask('en', 1)).toEqual(all.slice(0, -1));
  expect(await ask('en', all.length + 1)).toEqual([]);
  expect(await ask('xx', 0)).toEqual([]);
  expect(await ask('constructor', 0)).toEqual([]);
  expect(await ask('en', 'many')).toBe(404);
  await server.close();
});

// Else the mark may stand alone in the next line.
test('French marks stay with their words', () => {
  for (const text of Object.values(NOTICE_TEXTS.fr).flat()) expect(text).not.toMatch(/ [?!:;»]|« /);
});
