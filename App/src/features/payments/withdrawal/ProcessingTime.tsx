import { View } from 'react-native';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

/** A text that tells when the money arrives. It stands at the bottom of the free space on the page. */
export const ProcessingTime = widget<TextProps>('ProcessingTime', { required: ['children'] }, (text) => (
  <View style={{ flexGrow: 1, justifyContent: 'flex-end' }}>
    <Text {...text} />
  </View>
));
