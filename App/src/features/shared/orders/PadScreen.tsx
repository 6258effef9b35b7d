import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { goBack } from '@/core/navigation/navigation';
import { Button } from '@/design-system/basics/Button';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PadHeader } from './PadHeader';

interface PadScreenProps extends Omit<ComponentProps<typeof PadHeader>, 'onBack'> {
  buttonTitle: string;
  /** The button is disabled, because the order is not complete. */
  isDisabled: boolean;
  onSubmit: () => unknown;
  children: ReactNode;
}

/** The screen for an order form, with the button that submits it. */
export const PadScreen = ({ buttonTitle, isDisabled, onSubmit, children, ...header }: PadScreenProps) => (
  <FormScreen
    header={<PadHeader {...header} onBack={goBack} />}
    footer={
      <Button
        // each title has a button of its own: a pressed one ignores further presses for a moment, but a user who comes
        // back from the deposit may order at once
        key={buttonTitle}
        title={buttonTitle}
        size="large"
        isButtonFluid
        icon="right_arrow_black"
        iconSize="xxs"
        iconPosition="forward_leading"
        disabled={isDisabled}
        onClick={onSubmit}
      />
    }
  >
    <View style={{ gap: 24, paddingVertical: 16 }}>{children}</View>
  </FormScreen>
);
