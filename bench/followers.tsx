import { useSyncExternalStore } from 'react';
import { readPath } from '@/core/records';
import { store } from '@/data/store/store';
import { Text } from '@/design-system/basics/Text';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';

/** How often widgets were drawn and data hooks ran. */
export const ran = { widgets: 0, hooks: 0 };

interface ValueProps {
  value?: string;
  stateKey?: string;
}

/** Shows its text, or a value of the store as the design system's widgets do. */
export const Value = widget<ValueProps>('Value', {}, ({ stateKey, value, children }) => {
  const shown = useLive(stateKey, value);
  ran.widgets += 1;
  return <Text>{shown ?? children}</Text>;
});

/** The baseline: a selector for each value, which looks again at every change of the store. */
export function Selected({ path }: { path: string }) {
  const value = useSyncExternalStore(store.subscribe, () => readPath(store.getState(), path));
  return <Text>{String(value)}</Text>;
}
