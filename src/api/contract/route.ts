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

/** Which passphrase pair seals the body; a plain body travels as it is. */
export type Seal = 'plain' | 'main' | 'alt' | 'game';

export interface Route<F extends Fields, Answer, S extends Seal = Seal> {
  readonly path: string;
  readonly fields: F;
  readonly seal: S;
  /** Carries the answer's type only; never set. */
  readonly answer?: Answer;
}

/** Any route, where only its parts at run time matter. */
export type AnyRoute = Route<Fields, unknown>;

type Body<F extends Fields> = {
  [K in Exclude<keyof F, OptionalKeys<F>>]: FieldType<F[K]>;
} & {
  [K in OptionalKeys<F>]?: FieldType<F[K]>;
};

export type BodyOf<R extends AnyRoute> = Body<R['fields']>;

export type AnswerOf<R extends AnyRoute> = Exclude<R['answer'], undefined>;

/** A sealed body: the app code of the passphrase pair, and the text, or null when sealing failed. */
export interface EncryptedEnvelope<Body = unknown> {
  app: string;
  data: string | null;
  /** Carries the type of the sealed body only; never set. */
  readonly sealed?: Body;
}

/** What travels: the body, or the envelope around it. */
export type Sent<F extends Fields, S extends Seal> = S extends 'plain'
  ? Body<F>
  : EncryptedEnvelope<Body<F>>;

export type SentTo<R extends AnyRoute> = R extends AnyRoute ? Sent<R['fields'], R['seal']> : never;

/** `route<Answer>()('/path', { userId: 'text', memo: 'text?' })` */
export function route<Answer>() {
  function write<const F extends Fields>(path: string, fields: F): Route<F, Answer, 'plain'>;
  function write<const F extends Fields, S extends Seal>(
    path: string,
    fields: F,
    seal: S,
  ): Route<F, Answer, S>;
  function write(path: string, fields: Fields, seal: Seal = 'plain') {
    return { path, fields, seal };
  }
  return write;
}

/** The form of every answer, unless a route says otherwise. */
export interface Answered<Data> {
  success: boolean;
  message?: string;
  data: Data;
}

/** An answer that says no more than that the request was carried out, or why not. */
export type Done = Omit<Answered<never>, 'data'>;

/** The body of every refusal. */
export interface Refused {
  success: false;
  message: string;
  code?: number | string;
  status?: number;
}
