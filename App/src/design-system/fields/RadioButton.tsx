import type { ViewStyle } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { Choice } from './Choice';

export interface RadioButtonProps {
  isSelected?: boolean;
  /** Changes the colours alone: a press is reported all the same, unless `pointerEvents` is "none". */
  isDisabled?: boolean;
  value?: unknown;
  /** Gets the value. Without it the circle only shows the choice of the row that it stands in. */
  onClick?: (value: unknown) => unknown;
  pointerEvents?: ViewStyle['pointerEvents'];
}

/** The circle of one of several options; `RadioInput` has a label, too. */
export const RadioButton = widget<RadioButtonProps>(
  'RadioButton',
  {},
  ({ isSelected = false, isDisabled, value, onClick, pointerEvents, accessibilityLabel }) => {
    const chosen = isDisabled ? 'black04' : 'blue01';
    const disc = isSelected ? chosen : 'transparent';
    const circle = (
      <Card
        testId="radioButton-outer"
        width={space(4)}
        height={space(4)}
        radius="lg"
        borderColor={isSelected || isDisabled ? chosen : 'grey_grey'}
        alignItems="center"
        justifyContent="center"
      >
        <Card
          testId="radioButton-inner"
          width={space(2)}
          height={space(2)}
          radius="xxl"
          color={disc}
          borderColor={disc}
        />
      </Card>
    );
    if (!onClick) return circle;
    return (
      <Choice
        role="radio"
        isSelected={isSelected}
        onClick={() => onClick(value)}
        accessibilityLabel={accessibilityLabel}
        style={{ alignSelf: 'flex-start', pointerEvents }}
      >
        {circle}
      </Choice>
    );
  },
);
