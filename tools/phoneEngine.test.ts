import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

/** What the phones' engine makes an empty object or array of, and what it does right. */
const LOST = [
  'a ? { b: await c } : 0',
  'a ? 0 : ({ b: 1, d: [f(await c)] } as object)',
  'a ? [a, await c] : []',
  'a ? { b: yield c } : 0',
  'a ? { b: await c, d: async () => await c } : 0',
  '{ ...(a ? { b: await c } : {}) }',
];
const KEPT = [
  'a ? await c : { b: 1 }',
  'a ? f({ b: await c }) : 0',
  'a && { b: await c }',
  'a ? { b: async () => await c, async d() { await c; } } : 0',
  '(await f([await c])) ? { b: 1 } : 0',
];

test('the linter finds the objects and arrays that lose their values on phones', () => {
  const folder = mkdtempSync(join(tmpdir(), 'linter-'));
  try {
    const plugins = [resolve('tools/phoneEngine.grit')];
    writeFileSync(join(folder, 'biome.json'), JSON.stringify({ plugins }));
    const lines = [...LOST, ...KEPT].map((code) => `  f(${code});`);
    const code = ['async function* all(a, c, f) {', ...lines, '}'].join('\n');
    writeFileSync(join(folder, 'code.ts'), code);
    const { stdout } = spawnSync(
      resolve('node_modules/.bin/biome'),
      ['lint', '--reporter=github', '--max-diagnostics=none', 'code.ts'],
      { cwd: folder, encoding: 'utf8' },
    );
    const found = [...stdout.matchAll(/title=plugin,.*?\bline=(\d+)/g)].map(
      ([, line]) => lines[Number(line) - 2],
    );
    expect(found).toEqual(lines.slice(0, LOST.length));
  } finally {
    rmSync(folder, { recursive: true });
  }
});
