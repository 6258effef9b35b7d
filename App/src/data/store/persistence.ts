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

/** Writes whenever these slices change. Once they say nothing any more, as after signing out, the entry goes. */
export function persist<S extends Lasting>(store: Subscribable<S>, initial: S): void {
  let last = store.getState();
  store.subscribe(() => {
    const state = store.getState();
    const sameAs = (other: S) => SLICES.every((name) => state[name] === other[name]);
    if (sameAs(last)) return;
    last = state;
    if (sameAs(initial)) Storage.removeItem(ENTRY);
    else Storage.writeJson(ENTRY, Object.fromEntries(SLICES.map((name) => [name, state[name]])));
  });
}
