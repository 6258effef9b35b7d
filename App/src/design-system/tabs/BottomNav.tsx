import { View } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';

/** A bar along the bottom of a page, which its items share evenly. */
export const BottomNav = widget('BottomNav', { required: ['children'] }, ({ children, testId }) => {
  const { tokens } = useTheme();
  return (
    <View
      role="navigation"
      testID={testId}
      style={{
        flexDirection: 'row',
        paddingVertical: space(2),
        borderTopWidth: 1,
        borderColor: tokens['brand04.02'],
        backgroundColor: tokens['brand04.01'],
      }}
    >
      {children}
    </View>
  );
});
