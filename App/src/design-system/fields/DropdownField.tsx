import { View } from 'react-native';
import { isSame } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';
import type { DropdownProps } from './Dropdown';

interface DropdownFieldProps extends DropdownProps {
  testId?: string;
  onClick: () => void;
}

/** The field of a dropdown, which shows what is chosen. */
export function DropdownField({ label, options, onClick, ...props }: DropdownFieldProps) {
  // a question that is not answered yet is null
  const selected = props.selected ?? [];
  const isSet = selected.length > 0;
  /** Some callers keep the label instead of the value: it is shown as it is. */
  const nameOf = (value: string) => options.find((option) => isSame(option.value, value))?.label ?? value;
  const value =
    typeof selected === 'string' ? props.selectedLabel || nameOf(selected) : selected.map(nameOf).join(', ');
  return (
    <Card
      role="button"
      accessibilityLabel={isSet && label ? `${label}: ${value}` : value || label}
      testId={props.testId}
      onClick={props.isDisabled ? undefined : onClick}
      color={props.backgroundColor ?? 'black01'}
      borderColor={props.borderColor}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight={space(14)}
      px="sm"
      py="xs"
      opacity={props.isDisabled ? 0.5 : undefined}
    >
      <Text
        color={isSet ? props.selectedLabelColor : props.labelColor}
        numberOfLines={props.isMultiSelect ? 1 : undefined}
        flexShrink={1}
      >
        {value || label}
      </Text>
      <View style={{ marginRight: space(0.5) }}>
        <Icon name={props.iconName ?? 'right_triangle_arrow_white'} size="xxs" />
      </View>
    </Card>
  );
}
