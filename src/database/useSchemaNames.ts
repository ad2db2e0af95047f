import { useSelector } from 'react-redux';
import { SCHEMA_NAMES_DEFAULT, SCHEMA_NAMES_NON_KYC, type SchemaKey } from '@/config/schemaNames';

type NamesOfBoth = {
  [Key in SchemaKey]: (typeof SCHEMA_NAMES_DEFAULT)[Key] | (typeof SCHEMA_NAMES_NON_KYC)[Key];
};

/** While the kind of user is unknown, only `USER_SCHEMA` is there. */
export type UserSchemaNames = Partial<NamesOfBoth> &
  Pick<NamesOfBoth, 'USER_SCHEMA'> & { isNonKycUser?: boolean };

// Effects depend on the result, so it must be the same object on every render.
const verified: UserSchemaNames = { ...SCHEMA_NAMES_DEFAULT, isNonKycUser: false };
const unverified: UserSchemaNames = { ...SCHEMA_NAMES_NON_KYC, isNonKycUser: true };
const unknown: UserSchemaNames = { USER_SCHEMA: SCHEMA_NAMES_DEFAULT.USER_SCHEMA };

/** All that is read of the store, which knows this folder and not the other way round. */
interface WithAccount {
  account: { isNonKycUser?: boolean | null };
}

/** The names of the tables for the signed-in user's kind, verified or not. */
export function useSchemaNames(): UserSchemaNames {
  const isNonKycUser = useSelector(({ account }: WithAccount) => account.isNonKycUser);
  if (isNonKycUser === true) return unverified;
  return isNonKycUser === false ? verified : unknown;
}
