/** The emulator's name for the machine that it runs on; a real phone needs the machine's address. */
export const localServicesOrigin: string =
  process.env.EXPO_PUBLIC_SERVICES_ORIGIN ?? 'http://10.0.2.2:8080';
