import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { type BoxLayout, layoutStyle } from '@/design-system/theme/layoutStyle';

export interface BoxProps extends BoxLayout {
  /** Wins over every other property. */
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
}

/** A plain container that lays out what stands in it. */
export const Box = widget<BoxProps>('Box', {}, (props) => (
  <View style={[layoutStyle(props, 'box'), props.style]} onLayout={props.onLayout} testID={props.testId}>
    {props.children}
  </View>
));
