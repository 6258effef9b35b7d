import { useEffect } from 'react';
import { useFlow } from '@/core/navigation/flow';
import { attempt } from '@/core/telemetry/attempt';
import { loadMandates } from './mandates';

/** A mandate may be set up while an order is placed, and then is a step of that. */
export const FLOW = 'trade';

/** For each page on which a mandate may have changed: who leaves it finds the news everywhere. */
export function useVisit() {
  useFlow(FLOW);
  useEffect(() => () => void attempt(loadMandates), []);
}
