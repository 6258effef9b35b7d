import { createContext, type Ref, type RefObject, useContext } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { Gesture, GestureDetector, type GestureType } from 'react-native-gesture-handler';

/** The drag that moves the surface around a component away. */
export const SurroundingDrag = createContext<RefObject<GestureType | undefined> | undefined>(undefined);

/** Scrolls a part of a page or sheet. The surface around it stays where it is meanwhile. */
export function InnerScroll(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const around = useContext(SurroundingDrag);
  const scroll = Gesture.Native().disallowInterruption(true);
  if (around) scroll.blocksExternalGesture(around);
  return (
    <GestureDetector gesture={scroll}>
      <ScrollView nestedScrollEnabled {...props} />
    </GestureDetector>
  );
}
