import { View } from 'react-native';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Facts } from '@/design-system/basics/Facts';
import { Text } from '@/design-system/basics/Text';
import { VerticalSteps } from '@/design-system/cards/VerticalSteps';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { helpOnDeposits } from './helpOn';
import type { ShownRefund } from './refund';

export const closeRefund = () => put('localState', { refundBottomSheet: false });

/** The sheet with the progress of a refund to the user's bank account. */
export function RefundSheet() {
  const { isOpen, refund } = useStore(({ localState }) => ({
    isOpen: localState.refundBottomSheet,
    refund: localState.refundOrderData as Partial<ShownRefund>,
  }));
  const { tableData = [], steps = [], currentIndex = 0, refundMessage, rrn } = refund;
  return (
    <BottomSheet isVisible={isOpen} onClose={closeRefund} accessibilityLabel="Refund Status">
      <View style={{ gap: 16 }}>
        <Text variant="header3" weight={800}>
          Refund Status
        </Text>
        <Facts facts={tableData} />
        {steps.length > 0 && (
          <Card px="4b">
            <VerticalSteps steps={steps} currentStep={currentIndex} />
          </Card>
        )}
        {!!refundMessage && (
          <Card color={rrn ? 'black01' : undefined} radius="md" px="4b" py="3b" gap={4}>
            {!!rrn && (
              <Text variant="label1" weight={700}>
                {`Bank RRN: ${rrn}`}
              </Text>
            )}
            <Text variant="label2">{refundMessage}</Text>
          </Card>
        )}
        <Button
          title="Need Help?"
          variant="tertiary"
          isButtonFluid
          onClick={() => {
            closeRefund();
            helpOnDeposits();
          }}
        />
      </View>
    </BottomSheet>
  );
}
