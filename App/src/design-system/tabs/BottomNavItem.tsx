import { View } from 'react-native';
import { Touchable } from '@/design-system/basics/Touchable';
import { widget } from '@/design-system/frame/widget';

export interface BottomNavItemProps {
  onClick?: () => unknown;
}

/** One place of a `BottomNav`: an icon and its caption, say. */
export const BottomNavItem = widget<BottomNavItemProps>(
  'BottomNavItem',
  { required: ['children'] },
  ({ children, onClick, accessibilityLabel }) => (
    <View style={{ flex: 1, minHeight: 44, justifyContent: 'center' }}>
      <Touchable role="button" onClick={onClick} accessibilityLabel={accessibilityLabel}>
        <View style={{ alignItems: 'center' }}>{children}</View>
      </Touchable>
    </View>
  ),
);
