declare module '*.ttf' {
  /** The address of the file in the browser build. */
  const address: string;
  export default address;
}
