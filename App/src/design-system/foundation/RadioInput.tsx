/*
 * Draws one option of a radio group as a ring and a label inside a single pressable Choice. It
 * keeps no state: the parent passes isSelected and learns of a press through onClick, so nothing
 * changes until the parent passes a new value.
 */
import { View } from 'react-native';
import { Choice } from './Choice';
import type { TextColour } from './data/vocabulary';
import { space } from './spacing';
import { Text } from './Text';
import { themes } from './theme';
import { widget } from './widget';

export interface RadioInputProps {
  label: string;
  /**
   * Never looked at here, only handed back on a press, so it may be of any type.
   */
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
  ({ label, value, isSelected = false, isDisabled, labelColor, onClick, theme, ...props }) => {
    const { tokens } = themes[theme];
    // Colours the ring only. In a box of 20, a border of 6 leaves a hole of 8 when selected, and
    // one of 1.5 leaves 17 otherwise, so the dot needs no view of its own.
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
