import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Pills } from '@/design-system/basics/Pills';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';

export interface TabStickyFooterProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/** A row at the lower edge of a page, which its pills share evenly. */
export const TabStickyFooter = widget<TabStickyFooterProps>(
  'TabStickyFooter',
  {},
  ({ containerStyle, children, accessibilityLabel }) => (
    <View
      role="group"
      accessibilityLabel={accessibilityLabel}
      style={[
        {
          flexDirection: 'row',
          gap: 8,
          padding: space(4),
          paddingBottom: 8,
          backgroundColor: useTheme().screen.black01,
        },
        containerStyle,
      ]}
    >
      {children}
    </View>
  ),
);

export interface TabStickyFooterItemProps {
  label?: string;
  isActive?: boolean;
  onClick?: (label: string) => unknown;
}

export const TabStickyFooterItem = widget<TabStickyFooterItemProps>(
  'TabStickyFooterItem',
  {},
  ({ label, isActive = false, onClick, accessibilityLabel }) => (
    <View accessibilityLabel={accessibilityLabel} style={{ flex: 1 }}>
      <Pills
        label={label}
        variant="secondary"
        size="lg"
        isActive={isActive}
        isFluid
        onClick={onClick}
        textAccessLabel={label}
      />
    </View>
  ),
);
