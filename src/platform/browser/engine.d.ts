declare module 'expo-sqlite/web/wa-sqlite/AccessHandlePoolVFS' {
  export class AccessHandlePoolVFS {
    static create(name: string, engine: object): Promise<AccessHandlePoolVFS>;
    constructor(name: string, engine: object);
    /** Opens the files. Rejects if one of them can't be opened. */
    isReady(): Promise<boolean>;
    close(): Promise<void>;
    /** How many files there are. */
    getCapacity(): number;
    addCapacity(count: number): Promise<number>;
    /** Returns 0, or an SQLite error code. */
    jWrite(fileId: number, bytes: Uint8Array, offset: number): number;
  }
}

declare module '*.wasm' {
  /** The address of the file in the browser build. */
  const address: string;
  export default address;
}

interface NodeRequire {
  /** Metro replaces the call with the address of the worker's script. */
  unstable_resolveWorker(module: string): string;
  /** All pictures in a folder. Metro puts them into the build. */
  context(
    folder: string,
    recursive: boolean,
    names: RegExp,
  ): (path: string) => { uri: string; width: number; height: number };
}
