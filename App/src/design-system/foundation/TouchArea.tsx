import { View, type ViewStyle } from 'react-native';

const SMALLEST = 44;
const finger: ViewStyle = {
  position: 'absolute',
  top: '50%',
  left: '50%',
  width: '100%',
  height: '100%',
  minWidth: SMALLEST,
  minHeight: SMALLEST,
  transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
};

/**
 * First thing inside a control: takes the touches around it, because browsers know no `hitSlop`. Without `slop`
 * it makes a small control as large as a finger needs.
 */
export const TouchArea = ({ slop }: { slop?: number }) => (
  <View
    style={slop ? { position: 'absolute', top: -slop, right: -slop, bottom: -slop, left: -slop } : finger}
  />
);
