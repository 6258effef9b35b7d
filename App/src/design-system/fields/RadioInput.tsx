import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { TextColour } from '@/design-system/theme/vocabulary';
import { Choice } from './Choice';

export interface RadioInputProps {
  label: string;
  value?: unknown;
  isSelected?: boolean;
  isDisabled?: boolean;
  labelColor?: TextColour;
  /** Gets the value of this row. */
  onClick?(value: unknown): unknown;
}

/** One of several options, of which one is chosen. */
export const RadioInput = widget<RadioInputProps>(
  'RadioInput',
  { required: ['label'] },
  ({ label, value, isSelected = false, isDisabled, labelColor, onClick, ...props }) => {
    const { tokens } = useTheme();
    const color = tokens[isSelected ? 'brand02.01' : 'typography01.05'];
    return (
      <Choice
        role="radio"
        isSelected={isSelected}
        disabled={isDisabled}
        onClick={onClick && (() => onClick(value))}
        accessibilityLabel={props.accessibilityLabel}
        testId={props.testId}
        style={{ flexDirection: 'row', alignItems: 'center', gap: space(2), opacity: isDisabled ? 0.5 : 1 }}
      >
        <View
          style={{
            width: 20,
            height: 20,
            borderRadius: 10,
            borderWidth: isSelected ? 6 : 1.5,
            borderColor: color,
          }}
        />
        <Text color={labelColor} flexShrink={1}>
          {label}
        </Text>
      </Choice>
    );
  },
);
