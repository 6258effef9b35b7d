import { Storage } from '@/core/storage/storage';

const ENTRY = 'root';
/** The slices that are kept when the app is closed, until the user signs out. */
const SLICES = ['settings', 'phoneNumber'] as const;
type Lasting = Record<(typeof SLICES)[number], object>;

interface Subscribable<S> {
  getState(): S;
  subscribe(changed: () => void): unknown;
}

/** The initial state with what the last launch left. */
export function restore<S extends Lasting>(initial: S): S {
  const stored = Storage.readJson<Partial<Lasting>>(ENTRY);
  const state = { ...initial };
  for (const name of SLICES) state[name] = { ...initial[name], ...stored?.[name] };
  return state;
}

const lasting = (state: Lasting) =>
  JSON.stringify(Object.fromEntries(SLICES.map((name) => [name, state[name]])));

/**
 * Stores these slices whenever they change. When they are as at first, as after signing out, the stored entry is
 * removed.
 */
export function persist<S extends Lasting>(store: Subscribable<S>, initial: S): void {
  const nothing = lasting(initial);
  let last = store.getState();
  store.subscribe(() => {
    const state = store.getState();
    if (SLICES.every((name) => state[name] === last[name])) return;
    last = state;
    const text = lasting(state);
    if (text === nothing) Storage.removeItem(ENTRY);
    else Storage.setItem(ENTRY, text);
  });
}
