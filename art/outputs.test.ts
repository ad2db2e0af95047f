import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { updateOutputs } from './outputs';

const record = 'build/art.json';
let root = '';

beforeEach(async () => {
  root = await mkdtemp(join(tmpdir(), 'pictures-'));
});
afterEach(() => rm(root, { recursive: true, force: true }));

/** Runs an update with files that simply contain their source. */
const update = (sources: Record<string, string>, tool?: string) => {
  const files = Object.entries(sources).map(([file, source]) => [
    file,
    { source, draw: async () => Buffer.from(source) },
  ]);
  return updateOutputs({ root, record, files: Object.fromEntries(files), tool });
};

it('draws only what changed or is missing', async () => {
  expect(await update({ 'a/one': '1', 'a/two': '2', 'b/three': '3' })).toEqual({
    drawn: 3,
    kept: 0,
  });
  expect(await update({ 'a/one': '1', 'a/two': '2', 'b/three': '3' })).toEqual({
    drawn: 0,
    kept: 3,
  });

  await rm(join(root, 'b/three'));
  expect(await update({ 'a/one': '1', 'a/two': 'new', 'b/three': '3' })).toEqual({
    drawn: 2,
    kept: 1,
  });
  expect(await readFile(join(root, 'a/two'), 'utf8')).toBe('new');
  expect(await readFile(join(root, 'b/three'), 'utf8')).toBe('3');

  expect(await update({ 'a/one': '1', 'a/two': 'new', 'b/three': '3' }, 'better')).toEqual({
    drawn: 3,
    kept: 0,
  });
});

it('removes what is no longer named and nothing else', async () => {
  await update({ 'a/one': '1', 'a/two': '2' });
  await update({ 'a/two': '2' });
  expect(await readdir(join(root, 'a'))).toEqual(['two']);
});

it('draws a picture again after a run that failed', async () => {
  await update({ 'a/one': '1' });
  const broken = { source: '2', draw: () => Promise.reject(new Error('no ink')) };
  await expect(updateOutputs({ root, record, files: { 'a/one': broken } })).rejects.toThrow(
    'no ink',
  );
  expect(await readFile(join(root, 'a/one'), 'utf8')).toBe('1');
  expect(await update({ 'a/one': '2' })).toEqual({ drawn: 1, kept: 0 });
});
