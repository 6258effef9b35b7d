import { View } from 'react-native';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';

interface SheetHeadingProps {
  title?: string;
  titleAccessLabel?: string;
  /** Clears the choices below. Without it, there is no button for that. */
  onClear?: () => unknown;
  isClearDisabled?: boolean;
  clearAccessLabel?: string;
}

/** The heading of a sheet of choices, with a button that clears them. */
export const SheetHeading = ({ title, onClear, ...props }: SheetHeadingProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 }}>
    <Text variant="header3" weight={800} accessibilityLabel={props.titleAccessLabel} flexShrink={1}>
      {title ?? ''}
    </Text>
    {onClear && (
      <Pills
        label="Clear"
        size="lg"
        variant="ghost"
        action="critical"
        hasGhostPadding={false}
        isDisabled={props.isClearDisabled}
        accessibilityLabel={props.clearAccessLabel}
        onClick={onClear}
      />
    )}
  </View>
);
