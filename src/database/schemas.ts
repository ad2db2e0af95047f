import { SCHEMA_NAMES_DEFAULT, SCHEMA_NAMES_NON_KYC } from '@/config/schemaNames';
import { isValidRow, type NewRowOf, type ObjectType, type Row, type RowOf } from './fields';
import { gameObjectTypes } from './gameSchemas';
import { userObjectTypes } from './userSchemas';

/** All tables of the database: their names, and the types of their rows. */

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

/** What a caller gives to create a row in it. */
export type NewSchemaRow<Name extends SchemaName> = NewRowOf<TypeOf<Name>>;

export interface Schema<Name extends string = string> {
  name: Name;
  /** The SQL table with the rows. Its name differs from `name` after `redirectTables`. */
  table: string;
  type: ObjectType;
}

const named = (names: Record<string, string>, types: Record<string, ObjectType>): Schema[] =>
  Object.entries(types).map(([key, type]) => {
    const name = names[key] ?? key;
    return { name, table: name, type };
  });

/** The tables of both kinds of user. */
export const userSchemas: readonly Schema[] = [SCHEMA_NAMES_DEFAULT, SCHEMA_NAMES_NON_KYC].flatMap(
  (names) => named(names, userObjectTypes),
);

const byName = new Map(
  [...userSchemas, ...named({}, gameObjectTypes)].map((schema) => [schema.name, schema]),
);

/** All tables. Those that both kinds of user share are listed once. */
export const schemas: readonly Schema[] = [...byName.values()];

let movedTo: ReadonlyMap<string, string> = new Map();

/**
 * Redirects table names, after the user's rows have moved to other tables. A request that was sent
 * before the move stores its answer under the old name, and it must end up with the other rows.
 */
export function redirectTables(moves: ReadonlyMap<string, string>): void {
  movedTo = moves;
}

export const tableOf = (name: string): string => movedTo.get(name) ?? name;

export function schemaOf<Name extends string>(name: Name): Schema<Name> {
  const schema = byName.get(name);
  if (!schema) throw new Error(`There is no table ${name}`);
  return {
    name,
    type: schema.type,
    // The rows may move while a call waits for its turn.
    get table() {
      return tableOf(name);
    },
  };
}

/** Gives the rows the type of their table. A row that doesn't fit it is left out. */
export const typed = <Name extends SchemaName>({ type }: Schema<Name>, rows: readonly Row[]) =>
  rows.filter((row): row is Row & SchemaRow<Name> => isValidRow(type, row));
