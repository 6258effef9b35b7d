import { useState } from 'react';
import { equalShare } from '@/core/records';

/** The user's last choice, unless the owner has changed its value since. Many layouts only provide a first value. */
export function useChoice<T>(given: T) {
  const [last, setLast] = useState(given);
  const [chosen, choose] = useState(given);
  if (equalShare(last, given) === last) return [chosen, choose] as const;
  setLast(given);
  choose(given);
  return [given, choose] as const;
}
