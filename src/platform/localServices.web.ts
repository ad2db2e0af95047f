/** The local services also serve this page. */
export const localServicesOrigin: string =
  process.env.EXPO_PUBLIC_SERVICES_ORIGIN ?? globalThis.location.origin;
