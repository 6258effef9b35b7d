import { View, type ViewStyle } from 'react-native';

const SMALLEST = 44;
// behind the content of the control, which may bring links and buttons of its own
const behind = { position: 'absolute', zIndex: -1 } as const satisfies ViewStyle;

interface TouchAreaProps {
  /**
   * Pixels by which the area extends beyond the control on each side. Without it, a small control gets an area large
   * enough for a finger.
   */
  slop?: number;
  scale?: number;
}

/** The narrowest margin of a page: an area that reaches further would make the page wider than the screen. */
const FURTHEST = 12;

/**
 * Takes the touches around a control, because browsers do not support `hitSlop`. It must be the control's first child.
 */
export const TouchArea = ({ slop = 0, scale = 1 }: TouchAreaProps) => {
  const reach = Math.min(slop, FURTHEST);
  return (
    <View
      style={
        reach
          ? { ...behind, top: -reach, right: -reach, bottom: -reach, left: -reach, transform: [{ scale }] }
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
};
