import { View } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { themes } from '@/design-system/theme/theme';

/** A bar along the bottom of a page, which its items share evenly. */
export const BottomNav = widget('BottomNav', { required: ['children'] }, ({ children, theme, testId }) => (
  <View
    role="navigation"
    testID={testId}
    style={{
      flexDirection: 'row',
      paddingVertical: space(2),
      borderTopWidth: 1,
      borderColor: themes[theme].tokens['brand04.02'],
      backgroundColor: themes[theme].tokens['brand04.01'],
    }}
  >
    {children}
  </View>
));
