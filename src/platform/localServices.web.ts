/** The local services also serve the app to the browser, so they have the address of the page. */
export const localServicesOrigin: string = globalThis.location.origin;
