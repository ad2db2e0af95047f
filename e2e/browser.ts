import { type BrowserContext, chromium, type Page, type TestInfo } from '@playwright/test';
import { chromiumPath } from '../tools/chromium';

/** A browser that writes to the disk, as users have it. Playwright's usual window keeps everything in memory. */
export const openBrowser = (testInfo: TestInfo): Promise<BrowserContext> =>
  chromium.launchPersistentContext(testInfo.outputPath('profile'), {
    executablePath: chromiumPath(),
  });

/** Ends the browser at once. What it has not written by then is lost. */
export async function crash(context: BrowserContext): Promise<void> {
  const page = context.pages()[0] ?? (await context.newPage());
  const devtools = await context.newCDPSession(page);
  const closed = context.waitForEvent('close');
  devtools.send('Browser.crash').catch(() => undefined);
  await closed;
}

/** All entries of plain and secure storage with their keys, as the browser has stored them. */
export const storedTexts = (page: Page): Promise<string> =>
  page.evaluate(async () => {
    const answer = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const database = await answer(indexedDB.open('velmora'));
    const read = async (name: string) => {
      const store = database.transaction(name).objectStore(name);
      return [await answer(store.getAllKeys()), await answer(store.getAll())];
    };
    const texts = JSON.stringify([await read('plainEntries'), await read('entries')]);
    database.close();
    return texts;
  });
