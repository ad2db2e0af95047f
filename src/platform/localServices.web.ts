/** The local services also serve the app to the browser, so they have the address of the page. */
export const localServicesOrigin: string =
  process.env.EXPO_PUBLIC_SERVICES_ORIGIN ?? globalThis.location.origin;
