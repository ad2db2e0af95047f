import { AccessHandlePoolVFS } from 'expo-sqlite/web/wa-sqlite/AccessHandlePoolVFS';

/**
 * Lets the browser's database engine survive a full disk. The browser then throws an exception from
 * a write. The engine is WebAssembly and can't catch it: it stops halfway, and later writes are
 * lost or damage the file. With an error code instead, it undoes the write. `metro.config.js` gives
 * the engine this module in place of the package's own.
 */

const SQLITE_FULL = 13;

const { jWrite } = AccessHandlePoolVFS.prototype;

AccessHandlePoolVFS.prototype.jWrite = function (...args) {
  try {
    return jWrite.apply(this, args);
  } catch {
    return SQLITE_FULL;
  }
};

export { AccessHandlePoolVFS };
