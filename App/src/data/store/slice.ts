export type StoreAction = { type: string; payload?: unknown };
/** For the few actions that also act on the device or on time. */
export type Dispatch = (action: StoreAction) => unknown;

/**
 * One part of the store: its reducer, and what defines its actions.
 *
 * Redux Toolkit's own slices work on proxies and freeze what they are given: a price tick takes them up to four
 * times as long, and a payload may belong to a library that goes on changing it.
 */
export function slice<S extends object>(name: string, initialState: S) {
  const changes = new Map<string, (state: S, payload: never) => Partial<S>>();

  const reducer = (state: S = initialState, { type, payload }: StoreAction): S => {
    const change = changes.get(type);
    return change ? { ...state, ...change(state, payload as never) } : state;
  };

  /** An action with a rule of its own, which answers with the fields that change. */
  const on = <P = void>(action: string, change: (state: S, payload: P) => Partial<S>) => {
    const type = `${name}/${action}`;
    changes.set(type, change);
    return (payload: P): StoreAction => ({ type, payload });
  };

  /** An action whose payload replaces a field. */
  const set = <K extends keyof S>(action: string, field: K) =>
    on(action, (_, value: S[K]) => ({ [field]: value }) as object);

  /** An action whose payload is laid over the record in a field. */
  const merge = <K extends keyof S>(action: string, field: K) =>
    on(action, (state, fields: Partial<S[K]>) => ({ [field]: { ...state[field], ...fields } }) as object);

  return { reducer, on, set, merge };
}
