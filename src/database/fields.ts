/** Describes the fields of a table's rows. Row types, SQL, defaults and checks all follow from this. */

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
  /** A row may lack it. */
  optional?: true;
  /** What a new row holds when nothing is given. */
  initial?: Value;
  /** Sealed where the database itself isn't encrypted, and never logged. */
  secret?: true;
}

export interface ObjectType {
  fields: Record<string, Field>;
  /** No two rows hold the same value in this field. */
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

/** What makes a new row: the fields with a default may be left out. */
export type NewRowOf<T extends ObjectType> = Fields<T, { optional: true } | { initial: Value }>;

type KindOf<T> = {
  [Kind in keyof Values]: NonNullable<T> extends Values[Kind] ? Kind : never;
}[keyof Values];

/**
 * The fields of a row whose type is written elsewhere, for `satisfies`: a field too many, too few or
 * of another kind does not compile.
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

/** The names of the fields that a row lacks or holds in a wrong type. */
const faultsOf = (type: ObjectType, row: object): string[] =>
  Object.entries(type.fields)
    .filter(([name, field]) => !accepts(field, Reflect.get(row, name)))
    .map(([name]) => name);

export const fits = (type: ObjectType, row: object): boolean => faultsOf(type, row).length === 0;

/** The type's own fields of what is given, with defaults for the rest. Throws on a wrong type. */
export function makeRow(type: ObjectType, given: object): Row {
  const row: Row = {};
  for (const [name, { initial }] of Object.entries(type.fields)) {
    const value = Reflect.get(given, name) ?? initial;
    if (value !== undefined) row[name] = value;
  }
  const faults = faultsOf(type, row);
  if (faults.length > 0) throw new TypeError(`Missing or of a wrong type: ${faults.join(', ')}`);
  return row;
}

const NEUTRAL = { int: 0, num: 0, text: '', bool: false };

/** A row that another version of the type made: what still fits stays, the rest takes defaults. */
export function adaptRow(type: ObjectType, stored: Row): Row {
  const row: Row = {};
  for (const [name, field] of Object.entries(type.fields)) {
    const value = stored[name];
    if (value !== undefined && accepts(field, value)) row[name] = value;
    else if (!field.optional) row[name] = field.initial ?? NEUTRAL[field.kind];
  }
  return row;
}
