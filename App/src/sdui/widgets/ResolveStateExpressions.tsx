import { useEffect, useEffectEvent } from 'react';
import { entryAt } from '@/core/entries';
import { resolveScopeBlock, type ScopeBlock } from '@/core/expressions/scopeBlock';
import { useTracked } from '@/core/react/tracked';
import { attempt } from '@/core/telemetry/attempt';
import { setEntries } from '@/data/store/entries';

export interface ResolveStateExpressionsProps extends ScopeBlock {
  /** "updateKey" writes only the result named `stateKey`. */
  action?: string;
  stateKey?: string;
}

/** Draws nothing. Computes entries of the component state anew whenever one that they depend on changes. */
export function ResolveStateExpressions({ action, stateKey = '', ...block }: ResolveStateExpressionsProps) {
  const watched = useTracked((get) =>
    Object.fromEntries(
      Object.entries(block.identifiers ?? {}).map(([name, path]) => [name, entryAt(get, path) ?? '']),
    ),
  );
  const write = useEffectEvent(() => {
    const results = resolveScopeBlock(block, watched);
    if (action === 'updateKey') setEntries({ [stateKey]: results[stateKey] });
    else setEntries(results);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a watched value starts it
  useEffect(() => void attempt(() => write()), [watched]);
  return null;
}
