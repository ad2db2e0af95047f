// Runs before anything is installed, so it is plain JavaScript and needs only Node itself.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';

const STAMP = 'node_modules/.installed';
const OLDEST_NODE = [20, 19];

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

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < OLDEST_NODE[0] || (major === OLDEST_NODE[0] && minor < OLDEST_NODE[1])) {
  stop(`Velmora needs Node ${OLDEST_NODE.join('.')} or newer; this is ${process.versions.node}.`);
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
