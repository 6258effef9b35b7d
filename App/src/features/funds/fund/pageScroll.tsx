import { createContext, useContext, useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import Animated, { makeMutable, useAnimatedScrollHandler } from 'react-native-reanimated';

const newScroll = () => ({
  widgetBottom: makeMutable(0),
  // the visible part of the page lies between the header and the footer
  totalheight: makeMutable(0),
});

/** How far the page is scrolled. The chart uses this to keep its range buttons in sight. */
export const usePageScroll = () => useState(newScroll)[0];

export const PageScrollContext = createContext<ReturnType<typeof newScroll> | undefined>(undefined);

/** A scroll view that reports its position and its height to `PageScrollContext`. */
export function FollowedScroll({ onLayout, ...props }: ScrollViewProps) {
  const page = useContext(PageScrollContext);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => {
    page?.widgetBottom.set(contentOffset.y);
  });
  return (
    <Animated.ScrollView
      {...props}
      scrollEventThrottle={16}
      onScroll={follow}
      onLayout={(event) => {
        page?.totalheight.set(event.nativeEvent.layout.height);
        onLayout?.(event);
      }}
    />
  );
}
