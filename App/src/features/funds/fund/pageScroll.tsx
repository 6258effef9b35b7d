import { createContext, useContext, useState } from 'react';
import type { ScrollViewProps } from 'react-native';
import Animated, { makeMutable, useAnimatedScrollHandler } from 'react-native-reanimated';

const newScroll = () => ({
  widgetBottom: makeMutable(0),
  // what is seen of the page begins below the header and ends above the footer
  totalheight: makeMutable(0),
  footerheight: makeMutable(0),
});

/** How far the page is scrolled: its chart keeps the buttons for the time in sight by that. */
export const usePageScroll = () => useState(newScroll)[0];

export const PageScrollContext = createContext<ReturnType<typeof newScroll> | undefined>(undefined);

/** Lets the context know how far it is scrolled. */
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
