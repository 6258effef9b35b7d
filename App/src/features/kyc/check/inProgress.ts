import type { Flow } from './start';

interface Standing {
  /** How far name, birthday and PAN are; empty while nobody knows. */
  basicStatus: string;
  panStatus: unknown;
  /** What the user has chosen, as the backend and as this session knows it. */
  flows: readonly unknown[];
}

/** The check that the user has begun and not finished, if any. */
export function flowInProgress({ basicStatus, panStatus, flows }: Standing): Flow | undefined {
  if (!basicStatus || basicStatus === 'NOT_STARTED') return undefined;
  if (!flows.includes('Manual')) return 'Express';
  return panStatus === 'NOT_STARTED' ? undefined : 'Manual';
}
