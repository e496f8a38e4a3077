import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { text } from '@/shared/language';
import { connectionError } from '@/shared/texts/errors';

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

// Requests

/** What ends a request whose worker has failed, by the request's type. */
const ends = new Map<string, (request: never) => UnknownAction>();

/** Names what ends a request when its worker fails, so that no loader outlives it and whoever waits is told. */
export function endWith<Args extends unknown[], Fields extends object>(
  request: Creator<Args, Fields>,
  end: (request: Fields) => UnknownAction,
) {
  ends.set(request.type, end);
}
export const endOf = (request: UnknownAction) => ends.get(request.type)?.(request as never);

/** Why the last request of each kind has failed, by its type. The next one clears it. */
export type Failures = Readonly<Record<string, string>>;
/** The type of the request that an action belongs to. */
const requestOf = new Map<string, string>();

export function failures(state: Failures = {}, { type, error }: UnknownAction): Failures {
  const request = requestOf.get(type);
  if (request === undefined || state[request] === error) return state;
  const { [request]: _, ...others } = state;
  return typeof error === 'string' ? { ...others, [request]: error } : others;
}

/**
 * The three actions of one request. `flag` is the field that tells that it runs: the request sets it, and both the answer
 * and the failure clear it, so that no loader outlives its request. The answer goes to `field`, through `keep` where it is
 * not stored as it comes. `useAppSelector(requestThings.error)` tells a page why the last request has failed; undefined
 * while one runs, and once there is an answer.
 */
export function requestFamily<State extends object, Value, Args extends unknown[], Asked extends object = object>(
  owner: ReturnType<typeof slice<State>>,
  name: string,
  flag: keyof State & string,
  field: keyof State & string,
  ask: (...args: Args) => Asked,
  keep: (value: Value, state: State) => Partial<State> = (value) => ({ [field]: value }) as unknown as Partial<State>,
) {
  const running = (value: boolean) => ({ [flag]: value }) as unknown as Partial<State>;
  const request = owner.on(
    `REQUEST_${name}`,
    (...args: Args) => ({ ...running(true), ...ask(...args) }),
    () => running(true),
  );
  const receive = owner.on(
    `RECEIVE_${name}`,
    (value?: Value) => ({ ...running(false), [field]: value }),
    (state, action) => ({ ...keep((action as Record<string, Value>)[field] as Value, state), ...running(false) }),
  );
  const failed = owner.on(
    `FAILED_${name}`,
    (error = text(connectionError)) => ({ ...running(false), error }),
    () => running(false),
  );
  for (const { type } of [request, receive, failed]) requestOf.set(type, request.type);
  endWith(request, () => failed());
  const error = (state: { failures: Failures }) => state.failures[request.type];
  return { request: Object.assign(request, { error }), receive, failed };
}
