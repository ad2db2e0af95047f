/**
 * Android's emulator reaches its computer by this address. A real phone needs the computer's own.
 */
export const localServicesOrigin: string =
  process.env.EXPO_PUBLIC_SERVICES_ORIGIN ?? 'http://10.0.2.2:8080';
