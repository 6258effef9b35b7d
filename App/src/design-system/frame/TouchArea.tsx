import { View, type ViewStyle } from 'react-native';

const SMALLEST = 44;
// behind the content of the control, which may bring links and buttons of its own
const behind = { position: 'absolute', zIndex: -1 } as const satisfies ViewStyle;

interface TouchAreaProps {
  /** Pixels by which the area is wider than the control; without it a small control gets the size of a finger. */
  slop?: number;
  scale?: number;
}

/** First thing inside a control: takes the touches around it, because browsers know no `hitSlop`. */
export const TouchArea = ({ slop, scale = 1 }: TouchAreaProps) => (
  <View
    style={
      slop
        ? { ...behind, top: -slop, right: -slop, bottom: -slop, left: -slop, transform: [{ scale }] }
        : {
            ...behind,
            top: '50%',
            left: '50%',
            width: '100%',
            height: '100%',
            minWidth: SMALLEST,
            minHeight: SMALLEST,
            transform: [{ translateX: '-50%' }, { translateY: '-50%' }, { scale }],
          }
    }
  />
);
