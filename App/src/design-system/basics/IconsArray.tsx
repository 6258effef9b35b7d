import { View } from 'react-native';
import { widget } from '@/design-system/frame/widget';

/** A row of icons. */
export const IconsArray = widget('IconsArray', {}, ({ children }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 }}>{children}</View>
));
