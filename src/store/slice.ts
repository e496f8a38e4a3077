import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

/** Makes an action. Its type string is `creator.type`: workers and other slices name the action by it. */
export interface Creator<Args extends unknown[] = [], Fields extends object = object> {
  (...args: Args): { type: string } & Fields;
  readonly type: string;
}

type Change<State, Fields> = (state: State, action: Fields) => Partial<State>;

/** An action that changes nothing by itself: a worker waits for it. */
export function signal<Args extends unknown[], Fields extends object>(
  type: string,
  fields: (...args: Args) => Fields,
): Creator<Args, Fields>;
export function signal(type: string): Creator;
export function signal(type: string, fields: (...args: unknown[]) => object = () => ({})) {
  return Object.assign((...args: unknown[]) => ({ type, ...fields(...args) }), { type });
}

/** The one field most actions carry. */
export const payload = <Payload>(value: Payload) => ({ payload: value });

/**
 * A part of the state with the actions that change it. Each action is written once: its type string, what it carries and
 * what it does. A type string may end in a blank or differ from the name of its creator: the back end's logs and other
 * slices know it by exactly that text.
 */
export function slice<State extends object>(initial: State) {
  const changes = new Map<string, (state: State, action: never) => State>();

  /** What an action of another slice does here. */
  function answer<Args extends unknown[], Fields extends object>(
    creator: Creator<Args, Fields>,
    change: Change<State, Fields>,
  ) {
    changes.set(creator.type, (state, action) => ({ ...state, ...change(state, action) }));
  }

  /** An action with fields and an effect of its own. */
  function on<Args extends unknown[], Fields extends object>(
    type: string,
    fields: (...args: Args) => Fields,
    change: Change<State, Fields>,
  ): Creator<Args, Fields> {
    const creator = signal(type, fields);
    answer(creator, change);
    return creator;
  }

  return {
    initial,
    answer,
    on,
    /** The payload becomes the value of one field. */
    set: <Field extends keyof State>(type: string, field: Field) =>
      on(type, payload<State[Field]>, (_, action) => ({ [field]: action.payload }) as unknown as Partial<State>),
    /** The payload's fields replace those of the same name. */
    merge: (type: string) => on(type, payload<Partial<State>>, (_, action) => action.payload),
    /** An action without data that sets fields to fixed values. */
    fix: (type: string, values: Partial<State>) =>
      on(
        type,
        () => ({}),
        () => values,
      ),
    /** Back to the first record; fields added since are dropped. */
    reset(type: string) {
      changes.set(type, () => initial);
      return signal(type);
    },
    reducer: ((state = initial, action: UnknownAction) =>
      changes.get(action.type)?.(state, action as never) ?? state) as Reducer<State>,
  };
}

/**
 * The three actions of one request. `flag` is the field that tells that it runs: the request sets it, and both the answer
 * and the failure clear it, so that no loader outlives its request. The answer goes to `field`, through `keep` where it is
 * not stored as it comes.
 */
export function requestFamily<State extends object, Value, Args extends unknown[]>(
  owner: ReturnType<typeof slice<State>>,
  name: string,
  flag: keyof State & string,
  field: keyof State & string,
  ask: (...args: Args) => object,
  keep: (value: Value, state: State) => Partial<State> = (value) => ({ [field]: value }) as unknown as Partial<State>,
) {
  const running = (value: boolean) => ({ [flag]: value }) as unknown as Partial<State>;
  return {
    request: owner.on(
      `REQUEST_${name}`,
      (...args: Args) => ({ ...running(true), ...ask(...args) }),
      () => running(true),
    ),
    receive: owner.on(
      `RECEIVE_${name}`,
      (value?: Value) => ({ ...running(false), [field]: value }),
      (state, action) => ({ ...keep((action as Record<string, Value>)[field] as Value, state), ...running(false) }),
    ),
    failed: owner.on(
      `FAILED_${name}`,
      (_error?: unknown) => running(false) as object,
      () => running(false),
    ),
  };
}
