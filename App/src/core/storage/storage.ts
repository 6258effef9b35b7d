import { kv } from '@/core/platform/kv';
import { handleError } from '@/core/telemetry/errors';

export type Stored = boolean | number | string;

/** The backend that a combined build talks to. It belongs to no user, so it outlives a sign-out. */
const BACKEND = 'currentSelectedENV';

const kindOf = (key: string) => `${key}_type`;

/** A full disk or a browser that forbids storage must not stop the app. */
function safely<T>(work: () => T): T | undefined {
  try {
    return work();
  } catch (error) {
    handleError(error);
    return undefined;
  }
}

function parse(key: string, text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // removed, so that it is reported only once; the parser's own message would quote the value
    Storage.removeItem(key);
    handleError(new Error(`stored value of "${key}" cannot be read`));
    return undefined;
  }
}

/**
 * Small values that stay on the device until the session ends. Reads and writes are done when they return,
 * and never throw. Beside each value lies its kind, so that a number comes back as a number.
 */
export const Storage = {
  /** Nothing for an empty text, too. */
  getItem<T extends Stored = string>(key: string): T | undefined {
    return safely(() => {
      const kind = kv.getString(kindOf(key));
      const text = kv.getString(key);
      if (!kind || !text) return undefined;
      if (kind === 'string') return text;
      if (kind === 'boolean') return text === 'true';
      return kind === 'number' ? Number(text) : parse(key, text);
    }) as T | undefined;
  },

  /** A value of another kind, as a layout may send it, is not stored; for records there is `writeJson`. */
  setItem(key: string, value: Stored): void {
    if (!['boolean', 'number', 'string'].includes(typeof value)) return;
    safely(() => {
      kv.set(key, String(value));
      kv.set(kindOf(key), typeof value);
    });
  },

  removeItem(key: string): void {
    safely(() => {
      kv.remove(key);
      kv.remove(kindOf(key));
    });
  },

  multiSet(entries: Iterable<readonly [key: string, value: unknown]>): void {
    for (const [key, value] of entries) Storage.setItem(key, value as Stored);
  },

  multiRemove(keys: Iterable<string>): void {
    for (const key of keys) Storage.removeItem(key);
  },

  readJson<T>(key: string): T | undefined {
    const text = Storage.getItem(key);
    return text === undefined ? undefined : (parse(key, text) as T);
  },

  writeJson(key: string, value: unknown): void {
    safely(() => Storage.setItem(key, JSON.stringify(value)));
  },

  /** For the end of a session. */
  clear(): void {
    const backend = Storage.getItem(BACKEND);
    safely(() => kv.clearAll());
    if (backend) Storage.setItem(BACKEND, backend);
  },
};
