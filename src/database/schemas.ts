import { SCHEMA_NAMES_DEFAULT, SCHEMA_NAMES_NON_KYC } from '@/config/schemaNames';
import { fits, type NewRowOf, type ObjectType, type Row, type RowOf } from './fields';
import { gameObjectTypes } from './gameSchemas';
import { userObjectTypes } from './userSchemas';

/** Every table of the database by name, with the type of its rows. */

type Types = typeof userObjectTypes & typeof gameObjectTypes;
type ValueOf<T> = T[keyof T];

export type SchemaName =
  | ValueOf<typeof SCHEMA_NAMES_DEFAULT>
  | ValueOf<typeof SCHEMA_NAMES_NON_KYC>
  | keyof typeof gameObjectTypes;

type TypeOf<Name extends SchemaName> = Name extends keyof Types
  ? Types[Name]
  : Name extends `${infer Key extends keyof Types}_NON_KYC`
    ? Types[Key]
    : never;

/** A stored row of the table with this name. */
export type SchemaRow<Name extends SchemaName> = RowOf<TypeOf<Name>>;

/** What makes a new row there. */
export type NewSchemaRow<Name extends SchemaName> = NewRowOf<TypeOf<Name>>;

export interface Schema<Name extends string = string> {
  name: Name;
  type: ObjectType;
}

const named = (names: Record<string, string>, types: Record<string, ObjectType>): Schema[] =>
  Object.entries(types).map(([key, type]) => ({ name: names[key] ?? key, type }));

/** The user's tables, for both kinds of user. */
export const userSchemas: readonly Schema[] = [SCHEMA_NAMES_DEFAULT, SCHEMA_NAMES_NON_KYC].flatMap(
  (names) => named(names, userObjectTypes),
);

const types = new Map(
  [...userSchemas, ...named({}, gameObjectTypes)].map(({ name, type }) => [name, type]),
);

/** Every table once; the two kinds of user share some. */
export const schemas: readonly Schema[] = [...types].map(([name, type]) => ({ name, type }));

export function schemaOf<Name extends string>(name: Name): Schema<Name> {
  const type = types.get(name);
  if (!type) throw new Error(`There is no table ${name}`);
  return { name, type };
}

/** The rows with the type that the table's name gives them. */
export const typed = <Name extends SchemaName>({ type }: Schema<Name>, rows: readonly Row[]) =>
  rows.filter((row): row is Row & SchemaRow<Name> => fits(type, row));
