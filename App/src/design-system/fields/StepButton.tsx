import { Text } from '@/design-system/basics/Text';
import { PressableView } from '@/design-system/frame/PressableView';
import { radii } from '@/design-system/theme/sizes';
import { useTheme } from '@/design-system/theme/useTheme';

/** The step that the buttons report. The owner of the field adds it to the amount, or subtracts it. */
export const STEP = 100;

export interface Stepping {
  hasDecrement?: boolean;
  hasIncrement?: boolean;
  decrementDisabled?: boolean;
  incrementDisabled?: boolean;
  onDecrement?: (step: number) => unknown;
  onIncrement?: (step: number) => unknown;
}

interface StepButtonProps {
  sign: '-' | '+';
  isSquare?: boolean;
  isDisabled?: boolean;
  onClick: () => unknown;
}

/** A button that asks the owner of a field for one step down or up. */
export function StepButton({ sign, isSquare, isDisabled, onClick }: StepButtonProps) {
  const { card } = useTheme();
  return (
    <PressableView
      accessibilityLabel={sign === '+' ? 'Increase' : 'Decrease'}
      isDisabled={isDisabled}
      onClick={onClick}
      style={{
        width: 24,
        height: 24,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: isSquare ? radii.xs : radii['10b'],
        backgroundColor: isDisabled ? card.blue04_blue04 : card.action,
      }}
    >
      <Text variant="header4" color="white_white">
        {sign}
      </Text>
    </PressableView>
  );
}
