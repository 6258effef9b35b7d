import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { goBack } from '@/core/navigation/navigation';
import { Button } from '@/design-system/basics/Button';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PadHeader } from './PadHeader';

interface PadScreenProps extends Omit<ComponentProps<typeof PadHeader>, 'onBack'> {
  buttonTitle: string;
  /** The order cannot go on yet. */
  isDisabled: boolean;
  onSubmit: () => unknown;
  children: ReactNode;
}

/** A form for an order, with the button that leads on with it. */
export const PadScreen = ({ buttonTitle, isDisabled, onSubmit, children, ...header }: PadScreenProps) => (
  <FormScreen
    header={<PadHeader {...header} onBack={goBack} />}
    footer={
      <Button
        // whoever comes back from the one that brings money may press the one that orders at once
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
