import { View } from 'react-native';
import { formatCurrency } from '@/core/money/format';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { Facts } from '@/design-system/basics/Facts';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { CopyCard } from '@/design-system/cards/CopyCard';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import type { IconName } from '@/design-system/theme/vocabulary';

export const closeTransaction = () => put('localState', { transactionBottomSheet: false });

/** The sheet with the details of a transaction. */
export function TransactionSheet({ onHelp }: { onHelp: (label: string) => void }) {
  const { isOpen, transaction } = useStore(({ localState }) => ({
    isOpen: localState.transactionBottomSheet,
    transaction: localState.transactionData,
  }));
  const { label, icon, status, currency, price, dateTime, referenceId } = transaction;
  const amount = formatCurrency(price, { currency: currency || 'INR', stripTrailingZeros: true });
  const facts = [
    { label: 'Status', value: status },
    { label: 'Amount', value: amount || '--' },
    { label: 'Date', value: dateTime },
  ];
  const reference = {
    label: 'Reference ID',
    value: (
      // takes back the padding that makes the card easy to press, so that it lines up with the other rows
      <View style={{ margin: -12 }}>
        <CopyCard
          text={referenceId}
          textVariant="label1"
          textAlign="right"
          icon="copy_blue"
          ellipsizeMode="tail"
        />
      </View>
    ),
  };
  return (
    <BottomSheet isVisible={isOpen} onClose={closeTransaction} accessibilityLabel={label}>
      <View style={{ gap: 16 }}>
        <IconWithText
          icon={icon as IconName}
          iconSize="xs"
          iconPosition="left"
          addIconBackground
          alignItems="center"
          spacingBetween="sm"
          text={label}
          textVariant="header4"
          textWeight={700}
          textAlign="left"
        />
        <Facts facts={referenceId ? [...facts, reference] : facts} />
        <Button
          title="Help"
          variant="tertiary"
          isButtonFluid
          onClick={() => {
            closeTransaction();
            onHelp(label);
          }}
        />
      </View>
    </BottomSheet>
  );
}
