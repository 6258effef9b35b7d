import { useState } from 'react';
import { equalShare } from '@/core/records';

/** What the user has chosen last, or what the owner has said since: layouts often bring no more than a first value. */
export function useChoice<T>(given: T) {
  const [last, setLast] = useState(given);
  const [chosen, choose] = useState(given);
  if (equalShare(last, given) === last) return [chosen, choose] as const;
  setLast(given);
  choose(given);
  return [given, choose] as const;
}
