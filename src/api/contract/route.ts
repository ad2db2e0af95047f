/**
 * What the app sends and the services take. A route is written once: the app reads its path and the
 * type of its body, the services check each incoming body against the same fields.
 */

interface FieldTypes {
  text: string;
  number: number;
  flag: boolean;
  record: Record<string, unknown>;
  list: unknown[];
  textOrNull: string | null;
}

type FieldKind = keyof FieldTypes;

export type Fields = Readonly<Record<string, FieldKind | `${FieldKind}?`>>;

type OptionalKeys<F extends Fields> = {
  [K in keyof F]: F[K] extends `${string}?` ? K : never;
}[keyof F];

type Plain<T> = T extends `${infer Kind extends FieldKind}?` ? Kind : T;

type FieldType<T> = Plain<T> extends FieldKind ? FieldTypes[Plain<T>] : never;

export type BodyOf<R> =
  R extends Route<infer F, unknown>
    ? { [K in Exclude<keyof F, OptionalKeys<F>>]: FieldType<F[K]> } & {
        [K in OptionalKeys<F>]?: FieldType<F[K]>;
      }
    : never;

export type AnswerOf<R> = R extends Route<Fields, infer Answer> ? Answer : never;

/** Which passphrase pair seals the body; a plain body travels as it is. */
export type Seal = 'plain' | 'main' | 'alt' | 'game';

export interface Route<F extends Fields, Answer> {
  readonly path: string;
  readonly fields: F;
  readonly seal: Seal;
  /** Carries the answer's type only; never set. */
  readonly answer?: Answer;
}

/** `route<Answer>()('/path', { userId: 'text', memo: 'text?' })` */
export const route =
  <Answer>() =>
  <const F extends Fields>(path: string, fields: F, seal: Seal = 'plain'): Route<F, Answer> => ({
    path,
    fields,
    seal,
  });

/** The form of every answer, unless a route says otherwise. */
export interface Answered<Data> {
  success: boolean;
  message?: string;
  data: Data;
}

/** The body of every refusal. */
export interface Refused {
  success: false;
  message: string;
  code?: number | string;
  status?: number;
}
