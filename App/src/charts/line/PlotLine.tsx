import type { Size } from './corners';
import { LineEnd } from './LineEnd';
import { LineLayer } from './LineLayer';
import { useMorph } from './morph';
import type { PlotState } from './PlotState';

interface PlotLineProps {
  state: PlotState;
  line: number;
  size: Size;
  colour: string;
  /** Marks the end of the line with a dot, because it is the live price. */
  isLive: boolean;
}

export function PlotLine({ state, line, size, colour, isLive }: PlotLineProps) {
  const way = useMorph(state, line, size);
  return (
    <>
      <LineLayer {...way} size={size} colour={colour} />
      {isLive && <LineEnd {...way} state={state} colour={colour} />}
    </>
  );
}
