import { Facts } from '@/design-system/basics/Facts';
import { Text } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

interface TotalsSheetProps {
  isOpen: boolean;
  onClose: () => void;
  paidIn: unknown;
  paidOut: unknown;
}

/** The totals of all deposits and all withdrawals. */
export const TotalsSheet = ({ isOpen, onClose, paidIn, paidOut }: TotalsSheetProps) => (
  <BottomSheet isVisible={isOpen} onClose={onClose} accessibilityLabel="INR Details">
    <Text variant="header3" weight={800} mb="sm">
      INR Details
    </Text>
    <Facts
      facts={[
        { label: 'Total Deposits', value: String(paidIn ?? '--') },
        { label: 'Total Withdrawals', value: String(paidOut ?? '--') },
      ]}
    />
  </BottomSheet>
);
