import { View } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';

/** A section of a page, with space before the next one. */
export const SectionContainer = widget('SectionContainer', {}, ({ children, testId }) => (
  <View testID={testId} style={{ gap: space(2), marginBottom: space(6) }}>
    {children}
  </View>
));
