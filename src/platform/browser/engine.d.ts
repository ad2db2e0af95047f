declare module 'expo-sqlite/web/wa-sqlite/AccessHandlePoolVFS' {
  export class AccessHandlePoolVFS {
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
}
