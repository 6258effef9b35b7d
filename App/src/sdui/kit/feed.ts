import { useCallback, useEffectEvent } from 'react';
import { entryAt } from '@/core/entries';
import { useWhileActive } from '@/core/react/focus';
import { useTracked } from '@/core/react/tracked';
import { type AnyRecord, isRecord } from '@/core/records';
import { layoutOperation } from '@/data/catalogue/layoutOperation';
import type { OperationContext } from '@/data/graphql/tenant';
import { liveSubscription } from '@/data/live/liveSubscription';
import { entries, setEntries } from '@/data/store/entries';

/**
 * What each entry was before feeds began to write it. A feed tells by this whether something else has changed the
 * entry.
 */
const origins = new WeakMap<object, unknown>();
const originOf = (entry: unknown) => (isRecord(entry) && origins.has(entry) ? origins.get(entry) : entry);

/** Merges a message into an entry, and returns the new entry. */
export function receive(key: string, merge: (entry: unknown) => unknown): unknown {
  const entry = entries()[key];
  const merged = merge(entry);
  if (isRecord(merged)) origins.set(merged, originOf(entry));
  setEntries({ [key]: merged });
  return merged;
}

interface Feed extends Pick<OperationContext, 'asSent' | 'tenant'> {
  /** The name of the subscription. Without it nothing is followed. */
  name: string | undefined;
  params: AnyRecord;
  isOn?: boolean;
  /**
   * The entry that the messages go to. When anything but a feed changes it, the subscription begins again, and brings
   * everything.
   */
  entry?: string;
  /** Gets what each message says, by id. */
  onData: (message: AnyRecord) => void;
}

/** Follows the subscription that a node names, while its screen is focused and the app in the foreground. */
export function useFeed({ name, params, tenant, isOn = true, asSent, entry, onData }: Feed) {
  const origin = useTracked((get) => (entry ? originOf(entryAt(get, entry)) : undefined));
  const asked = name && isOn ? JSON.stringify(params) : undefined;
  const arrived = useEffectEvent((message: unknown) => {
    if (isRecord(message) && Object.keys(message).length) onData(message);
  });
  useWhileActive(
    // biome-ignore lint/correctness/useExhaustiveDependencies: another origin only begins the same feed anew
    useCallback(() => {
      if (!name || !asked) return undefined;
      return liveSubscription({
        document: layoutOperation('subscription', name),
        variables: { params: JSON.parse(asked) as AnyRecord },
        context: { tenant, asSent },
        onData: (data) => arrived(data[name]),
      });
    }, [name, asked, tenant, asSent, origin]),
  );
}
