import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { entryValue } from '@/core/entries';
import { textOf } from '@/core/expressions/values';
import { useTracked } from '@/core/react/tracked';

interface Owner {
  value?: string;
  /** A store path: the text there is shown instead. */
  stateKey?: string;
  onChange?: (text: string) => void;
  /** Gets the text when it has not changed for `debounceTime` milliseconds. */
  debouncedCallback?: (text: string) => void;
  debounceTime?: number;
}

/**
 * The text in the store, or `value` until the store has one. `debouncedCallback` gets the text when it has not changed
 * for a while.
 */
export function useStoredText({ value, stateKey, onChange, ...owner }: Owner) {
  const [isTyped, setTyped] = useState(false);
  const stored = useTracked((get) => (stateKey ? entryValue(get(stateKey)) : undefined));
  // an empty text in the store only counts after typing, so that a field stays empty when the user has emptied it
  const isSet = stored !== undefined && (stored !== '' || isTyped);
  const text = textOf((isSet ? stored : value) ?? '');

  const hasArrived = useRef(false);
  /** The first text that comes by itself is what the field opens with, and no news to its owner. */
  const isNews = useEffectEvent(() => {
    const isLater = hasArrived.current || isTyped;
    hasArrived.current = isLater || text !== '';
    return isLater && owner.debouncedCallback !== undefined;
  });
  const report = useEffectEvent((rested: string) => owner.debouncedCallback?.(rested));
  const delay = owner.debounceTime ?? 1000;
  useEffect(() => {
    if (!isNews()) return undefined;
    const timer = setTimeout(() => report(text), delay);
    return () => clearTimeout(timer);
  }, [text, delay]);

  return {
    text,
    change:
      onChange &&
      ((typed: string) => {
        setTyped(true);
        onChange(typed);
      }),
  };
}
