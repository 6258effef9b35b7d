import type { View } from 'react-native';

/** Pixels by which a wheel or two fingers on a touch pad were moved over a view. */
export interface Turn {
  /** The pointer's place in the view. */
  x: number;
  across: number;
  down: number;
  /** Two fingers moved apart, or together. */
  isPinch: boolean;
}

/** Calls back for each turn over the view. When that returns true, the page does not scroll. A phone has no wheel. */
export const watchWheel = (_view: View, _turned: (turn: Turn) => boolean) => () => {};
