import type { Action } from 'redux';

/** An action creator with the reducer for its actions: `reduce` is what they change in their slice. */
interface ActionCreator<State, Type extends string, Args extends unknown[], Fields> {
  (...args: Args): { type: Type } & Fields;
  readonly type: Type;
  readonly is: (action: Action) => action is { type: Type } & Fields;
  readonly reduce: (state: State, action: Action) => State;
}

/**
 * The functions with which a slice defines its actions and their reducers in one table. A line has the field
 * for the action's value (here `data`), the action's type, and the change to the state. The compiler derives
 * all other types from that:
 *
 *     changeLanguage: data('CHANGE_LANGUAGE', set('language')),
 */
export function actionBuilders<State>() {
  function on<Type extends string, Args extends unknown[], Fields extends object>(
    type: Type,
    fields: (...args: Args) => Fields,
    change: (state: State, action: { type: Type } & Fields) => State,
  ): ActionCreator<State, Type, Args, Fields> {
    const is = (action: Action): action is { type: Type } & Fields => action.type === type;
    return Object.assign((...args: Args) => ({ type, ...fields(...args) }), {
      type,
      is,
      reduce: (state: State, action: Action) => (is(action) ? change(state, action) : state),
    });
  }

  return {
    /** An action with fields of its own. */
    on,
    /** An action without a value. */
    bare: <Type extends string>(type: Type, change: (state: State) => State) =>
      on(type, () => ({}), change),
    data: <Type extends string, Value>(type: Type, change: (state: State, value: Value) => State) =>
      on(
        type,
        (data: Value) => ({ data }),
        (state, { data }) => change(state, data),
      ),
    params: <Type extends string, Value>(
      type: Type,
      change: (state: State, value: Value) => State,
    ) =>
      on(
        type,
        (params: Value) => ({ params }),
        (state, { params }) => change(state, params),
      ),
    payload: <Type extends string, Value>(
      type: Type,
      change: (state: State, value: Value) => State,
    ) =>
      on(
        type,
        (payload: Value) => ({ payload }),
        (state, { payload }) => change(state, payload),
      ),
    /** The usual change: puts the value into the field. */
    set:
      <Field extends keyof State>(field: Field) =>
      (state: State, value: State[Field]): State => ({ ...state, [field]: value }),
  };
}

type Reduces<State> = Pick<ActionCreator<State, string, never[], object>, 'type' | 'reduce'>;

/** Makes the reducer of a slice from its initial state and its actions. */
export function createReducer<State>(initialState: State, actions: Record<string, Reduces<State>>) {
  const byType = new Map(Object.values(actions).map(({ type, reduce }) => [type, reduce]));
  return (state: State | undefined = initialState, action: Action): State =>
    byType.get(action.type)?.(state, action) ?? state;
}
