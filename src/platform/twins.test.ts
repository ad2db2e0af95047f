import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

// The bundler prefers `name.ts` to `name.web.tsx`: with different endings, the browser would get
// the module of the phone.
test('each browser module has a phone module with the same ending', () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  const twins = files.filter((file) => /\.web\.tsx?$/.test(file));
  const alone = twins.filter((file) => !existsSync(join(__dirname, file.replace('.web.', '.'))));
  expect(twins).not.toHaveLength(0);
  expect(alone).toEqual([]);
});
