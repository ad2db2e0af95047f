import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

// The bundler looks for `name.ts` before `name.web.tsx`: the browser would silently get the phone's.
test('each browser module has a phone module with the same ending', () => {
  const twins = readdirSync(__dirname).filter((file) => /\.web\.tsx?$/.test(file));
  const alone = twins.filter((file) => !existsSync(join(__dirname, file.replace('.web.', '.'))));
  expect(twins).not.toHaveLength(0);
  expect(alone).toEqual([]);
});
