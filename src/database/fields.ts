/**
 * How a table's fields are described. The types of its rows, its SQL, the defaults and the checks
 * are all derived from that description.
 */

interface Values {
  /** A whole number. */
  int: number;
  num: number;
  text: string;
  bool: boolean;
}

export type Value = Values[keyof Values] | null;
export type Row = Record<string, Value>;

export interface Field {
  kind: keyof Values;
  /** A row can do without this field. */
  optional?: true;
  /** The value in a new row when the caller gives none. */
  initial?: Value;
  /** Never logged, and encrypted by itself in the browser, whose database file is not. */
  secret?: true;
}

export interface ObjectType {
  fields: Record<string, Field>;
  /** The field that identifies a row: its value is different in every row. */
  key?: string;
  /** The fields by which rows are looked up or sorted. */
  indexes: readonly (readonly string[])[];
}

export const int = { kind: 'int' } as const;
export const num = { kind: 'num' } as const;
export const text = { kind: 'text' } as const;
export const bool = { kind: 'bool' } as const;
export const secretText = { kind: 'text', secret: true } as const;

export const optional = <F extends Field>(field: F) => ({ ...field, optional: true }) as const;

export const initially = <F extends Field, Initial extends Values[F['kind']] | null>(
  field: F,
  initial: Initial,
) => ({ ...field, initial });

type ValueOf<F extends Field> = Values[F['kind']] | (F extends { initial: null } ? null : never);

type NamesOf<T extends ObjectType, Part> = {
  [Name in keyof T['fields']]: T['fields'][Name] extends Part ? Name : never;
}[keyof T['fields']];

type Flat<T> = { [Name in keyof T]: T[Name] };

type Fields<T extends ObjectType, MayLack> = Flat<
  { [Name in Exclude<keyof T['fields'], NamesOf<T, MayLack>>]: ValueOf<T['fields'][Name]> } & {
    [Name in NamesOf<T, MayLack>]?: ValueOf<T['fields'][Name]>;
  }
>;

/** A stored row. */
export type RowOf<T extends ObjectType> = Fields<T, { optional: true }>;

/** What a caller gives to create a row: fields with a default may be left out. */
export type NewRowOf<T extends ObjectType> = Fields<T, { optional: true } | { initial: Value }>;

type KindOf<T> = {
  [Kind in keyof Values]: NonNullable<T> extends Values[Kind] ? Kind : never;
}[keyof Values];

/**
 * For tables whose row type is defined elsewhere, such as in the API's contract: with `satisfies
 * FieldsFor<Row>`, the compiler refuses a description that doesn't match that type.
 */
export type FieldsFor<Stored> = {
  [Name in keyof Stored]-?: { kind: KindOf<Stored[Name]> } & (undefined extends Stored[Name]
    ? { optional: true }
    : { optional?: undefined }) &
    (null extends Stored[Name] ? { initial: null } : { initial?: Value });
};

const accepted: { [Kind in keyof Values]: (value: unknown) => boolean } = {
  int: Number.isSafeInteger,
  num: Number.isFinite,
  text: (value) => typeof value === 'string',
  bool: (value) => typeof value === 'boolean',
};

const accepts = ({ kind, optional, initial }: Field, value: unknown): value is Value =>
  value === undefined || value === null
    ? optional === true || initial === null
    : accepted[kind](value);

/** The names of the fields that are missing or have a value of the wrong type. */
const invalidFields = (type: ObjectType, row: object): string[] =>
  Object.entries(type.fields)
    .filter(([name, field]) => !accepts(field, Reflect.get(row, name)))
    .map(([name]) => name);

export const isValidRow = (type: ObjectType, row: object): boolean =>
  invalidFields(type, row).length === 0;

/**
 * Makes a row of what a caller gives: unknown fields are left out, missing ones get their default.
 * Throws when a value is missing or has the wrong type.
 */
export function makeRow(type: ObjectType, given: object): Row {
  const row: Row = {};
  for (const [name, { initial }] of Object.entries(type.fields)) {
    const value = Reflect.get(given, name) ?? initial;
    if (value !== undefined) row[name] = value;
  }
  const faults = invalidFields(type, row);
  if (faults.length > 0) throw new TypeError(`Missing or of a wrong type: ${faults.join(', ')}`);
  return row;
}

const NEUTRAL = { int: 0, num: 0, text: '', bool: false };

/** The values for fields that were added to a table after its rows were stored. */
export function fallbackRow({ fields }: ObjectType): Row {
  const row: Row = {};
  for (const [name, { kind, optional, initial }] of Object.entries(fields)) {
    if (!optional) row[name] = initial === undefined ? NEUTRAL[kind] : initial;
  }
  return row;
}
