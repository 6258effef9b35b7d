import { Storage } from '@/core/storage/storage';

const ENTRY = 'root';
/** What outlives the app's process, though not the session. */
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

/** Writes whenever these slices change. Once they say nothing any more, as after signing out, the entry goes. */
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
