/**
 * A request, described once for both sides: the app takes the path and the type of the body from
 * here, and the services check each body that arrives against the same fields.
 */

interface FieldTypes {
  text: string;
  number: number;
  flag: boolean;
  list: unknown[];
  textOrNull: string | null;
  numberOrNull: number | null;
  /** The content of a file. A route with files takes a form, and its other fields travel as headers. */
  file: Uint8Array;
}

type FieldKind = keyof FieldTypes;

export type Fields = Readonly<Record<string, FieldKind | `${FieldKind}?`>>;

type OptionalKeys<F extends Fields> = {
  [K in keyof F]: F[K] extends `${string}?` ? K : never;
}[keyof F];

type Plain<T> = T extends `${infer Kind extends FieldKind}?` ? Kind : T;

type FieldType<T> = Plain<T> extends FieldKind ? FieldTypes[Plain<T>] : never;

/**
 * The passphrase that encrypts the body. A plain body isn't encrypted. The land service encrypts its
 * answers as well.
 */
export type Encryption = 'plain' | 'main' | 'alt' | 'game' | 'land';

export interface Route<F extends Fields, Answer, E extends Encryption = Encryption> {
  readonly path: string;
  readonly fields: F;
  readonly encryption: E;
  readonly isOrder?: true;
  /** Only there to give the compiler the answer's type. It has no value. */
  readonly answer?: Answer;
}

export interface OrderMark {
  readonly isOrder: true;
}

/** Any route, for code that doesn't need the types of its body and answer. */
export type AnyRoute = Route<Fields, unknown>;

type Body<F extends Fields> = {
  [K in Exclude<keyof F, OptionalKeys<F>>]: FieldType<F[K]>;
} & {
  [K in OptionalKeys<F>]?: FieldType<F[K]>;
};

export type BodyOf<R extends AnyRoute> = Body<R['fields']>;

export type AnswerOf<R extends AnyRoute> = Exclude<R['answer'], undefined>;

/** An encrypted body. `app` names its passphrase, and `data` is null if encrypting it failed. */
export interface EncryptedEnvelope<Body = unknown> {
  app: string;
  data: string | null;
  /** Only there to give the compiler the body's type. It has no value. */
  readonly body?: Body;
}

/** The same for the land service. */
export interface LandRequestEnvelope<Body = unknown> {
  key: string;
  readonly body?: Body;
}

/** What is sent: the body itself or, for an encrypted route, the envelope with the body in it. */
export type Sent<F extends Fields, E extends Encryption> = E extends 'plain'
  ? Body<F>
  : E extends 'land'
    ? LandRequestEnvelope<Body<F>>
    : EncryptedEnvelope<Body<F>>;

export type SentTo<R extends AnyRoute> = R extends AnyRoute
  ? Sent<R['fields'], R['encryption']>
  : never;

function writer<Answer, Mark extends Pick<AnyRoute, 'isOrder'>>(mark: Mark) {
  function write<const F extends Fields>(path: string, fields: F): Route<F, Answer, 'plain'> & Mark;
  function write<const F extends Fields, E extends Encryption>(
    path: string,
    fields: F,
    encryption: E,
  ): Route<F, Answer, E> & Mark;
  function write(path: string, fields: Fields, encryption: Encryption = 'plain') {
    return { path, fields, encryption, ...mark };
  }
  return write;
}

/** A `?` marks an optional field: `route<Answer>()('/path', { userId: 'text', memo: 'text?' })` */
export const route = <Answer>() => writer<Answer, { readonly isOrder?: undefined }>({});

/**
 * The same for an order, which costs something or changes the player. The services carry it out once for each
 * idempotency key, however often it comes, and the app can't send it without one.
 */
export const orderRoute = <Answer>() => writer<Answer, OrderMark>({ isOrder: true });

/** What the app gives besides the body: the key of an order, and nothing for any other request. */
export type KeyFor<R extends AnyRoute> = R extends OrderMark ? [idempotencyKey: string] : [];

/** A header. All requests in which it is the same are tries for one thing, which is charged once. */
export const IDEMPOTENCY_KEY = 'Idempotency-Key';

/** The usual form of an answer. */
export interface Answered<Data> {
  success: boolean;
  message?: string;
  data: Data;
}

/** An answer without data. */
export type Done = Omit<Answered<never>, 'data'>;

/** The body of every refusal. */
export interface Refused {
  success: false;
  message: string;
  code?: number | string;
  status?: number;
}
