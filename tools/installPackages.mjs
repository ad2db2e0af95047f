// Runs before anything is installed, so it is plain JavaScript and needs only Node itself.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { accessSync, constants, existsSync, readFileSync, writeFileSync } from 'node:fs';

const STAMP = 'node_modules/.installed';
const OLDEST_NODE = [20, 19];
/** What the commands write. After a start as root, part of it belongs to root. */
const WRITTEN = [
  '.',
  'node_modules',
  '.expo',
  'build',
  'data',
  'data/services.json',
  'public/map',
  'src/static',
  'src/views/velmo/static',
];

function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

function read(file) {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    return '';
  }
}

function isWritable(path) {
  try {
    accessSync(path, constants.R_OK | constants.W_OK);
    return true;
  } catch {
    return false;
  }
}

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < OLDEST_NODE[0] || (major === OLDEST_NODE[0] && minor < OLDEST_NODE[1])) {
  stop(`Velmora needs Node ${OLDEST_NODE.join('.')} or newer; this is ${process.versions.node}.`);
}

const locked = WRITTEN.find((path) => existsSync(path) && !isWritable(path));
if (locked) {
  const name = locked === '.' ? 'this folder' : `"${locked}"`;
  stop(`You may not write to ${name}: start Velmora as its owner, or make it yours with chown.`);
}

const wanted = createHash('sha256').update(read('package-lock.json')).digest('hex');
if (read(STAMP) !== wanted) {
  console.log('Installing packages, about a minute …');
  const { status } = spawnSync(
    'npm',
    // With NODE_ENV=production npm would leave out the tools that build the app.
    ['ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'],
    { stdio: 'inherit', shell: process.platform === 'win32' },
  );
  if (status !== 0) stop('The packages could not be installed; npm says why above.');
  writeFileSync(STAMP, wanted);
}
