import { createContext, useContext } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** What a page of a `VerticalGesture` knows of its place, without being drawn again when that changes. */
export interface ReelPage {
  index: number;
  /** The page that the user is at. */
  current: SharedValue<number>;
  /** The user is at another page. */
  isPaused: SharedValue<boolean>;
  /** Whether the sound is off: one setting for all pages. */
  isMuted: SharedValue<boolean>;
}

export const ReelPageContext = createContext<ReelPage | undefined>(undefined);

/** What a page knows of its place. Outside a `VerticalGesture` a page always counts as the one that the user sees. */
export function useReelPage(): ReelPage {
  const current = useSharedValue(0);
  const isPaused = useSharedValue(false);
  const isMuted = useSharedValue(true);
  return useContext(ReelPageContext) ?? { index: 0, current, isPaused, isMuted };
}
