import { AccessHandlePoolVFS as PackageFiles } from 'expo-sqlite/web/wa-sqlite/AccessHandlePoolVFS';

const SQLITE_FULL = 13;
const RETRY_MS = 1000;

/** The database and a corrupt one that was set aside, each with its journals. */
const FILES = 6;

/**
 * Lets the browser's database engine survive a full disk. `metro.config.js` gives the engine this
 * module in place of the package's own.
 */
export class AccessHandlePoolVFS extends PackageFiles {
  /**
   * The engine calls this once. If it failed, or left out some of the files, the database would stay
   * closed until the next start or for good. So it goes on trying until there is room.
   */
  static override async create(name: string, engine: object): Promise<AccessHandlePoolVFS> {
    for (;;) {
      const files = new AccessHandlePoolVFS(name, engine);
      try {
        await files.isReady();
        await files.addCapacity(FILES - files.getCapacity());
        return files;
      } catch {
        // Files that are still being opened now must be closed too.
        await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
        await files.close();
      }
    }
  }

  /**
   * The browser throws an exception when the disk is full. The engine is WebAssembly and can't catch
   * it: it stops halfway, and later writes are lost or damage the file. With an error code instead,
   * it undoes the write.
   */
  override jWrite(fileId: number, bytes: Uint8Array, offset: number): number {
    try {
      return super.jWrite(fileId, bytes, offset);
    } catch {
      return SQLITE_FULL;
    }
  }
}
