import { useEffect } from 'react';
import { useFlow } from '@/core/navigation/flow';
import { attempt } from '@/core/telemetry/attempt';
import { loadMandates } from './mandates';

/** The flow of an order: setting up a mandate may be one of its steps. */
export const FLOW = 'trade';

/** For pages on which a mandate may change: when the user leaves, the list of mandates is loaded again. */
export function useVisit() {
  useFlow(FLOW);
  useEffect(() => () => void attempt(loadMandates), []);
}
