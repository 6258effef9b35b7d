import { readChange } from '@/core/money/change';
import { ChangeFigure, type ChangeFigureProps } from '@/design-system/basics/ChangeFigure';
import { useLive } from '@/design-system/frame/useLive';
import { isGiven } from './figures';

export interface ChangeTextProps extends Omit<ChangeFigureProps, 'change' | 'color'> {
  /** In percent. Shown until the store has a change. */
  value?: unknown;
  /** Path of the live change in the store. */
  stateKey?: string;
}

/** The change in the store, or that of the layout if the store has none. */
export function useChange(stateKey: string | undefined, value: unknown) {
  const live = useLive(stateKey, value);
  return readChange(live) ?? readChange(value);
}

/** A live change in percent. When it moves, nothing but this text repaints. */
export function ChangeText({ value, stateKey, ...look }: ChangeTextProps) {
  const change = useChange(stateKey, value);
  if (!change && !isGiven(value)) return null;
  return <ChangeFigure variant="value4" weight={700} {...look} change={change} />;
}
