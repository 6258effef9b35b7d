import { View } from 'react-native';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

/** Says when the money arrives, at the lower edge of whatever room the page has left. */
export const ProcessingTime = widget<TextProps>('ProcessingTime', { required: ['children'] }, (text) => (
  <View style={{ flexGrow: 1, justifyContent: 'flex-end' }}>
    <Text {...text} />
  </View>
));
