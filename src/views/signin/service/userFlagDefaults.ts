import { SCHEMA_NAMES_DEFAULT, SCHEMA_NAMES_NON_KYC } from '@/config/schemaNames';

/** The table names for a kind of user, for the sign-in: the store doesn't know the user yet. */
export const userFlagDefaults = <Flag>(isNonKycUser: Flag) => ({
  ...(isNonKycUser ? SCHEMA_NAMES_NON_KYC : SCHEMA_NAMES_DEFAULT),
  isNonKycUser,
});
