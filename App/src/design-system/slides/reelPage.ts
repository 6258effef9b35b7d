import { createContext, useContext } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** What a page of a `VerticalGesture` knows of its place, without being drawn again when that changes. */
export interface ReelPage {
  index: number;
  /** The page that the user is at. */
  current: SharedValue<number>;
  /** Another one is. */
  isPaused: SharedValue<boolean>;
  /** One choice for all pages. */
  isMuted: SharedValue<boolean>;
}

export const ReelPageContext = createContext<ReelPage | undefined>(undefined);

/** For a page that lies elsewhere, too: there it is always the one that the user is at. */
export function useReelPage(): ReelPage {
  const current = useSharedValue(0);
  const isPaused = useSharedValue(false);
  const isMuted = useSharedValue(true);
  return useContext(ReelPageContext) ?? { index: 0, current, isPaused, isMuted };
}
