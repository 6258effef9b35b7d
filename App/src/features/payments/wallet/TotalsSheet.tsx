import { Facts } from '@/design-system/basics/Facts';
import { Text } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

interface TotalsSheetProps {
  title: string;
  isOpen: boolean;
  onClose: () => void;
  paidIn: unknown;
  paidOut: unknown;
}

/** The totals of all deposits and all withdrawals. */
export const TotalsSheet = ({ title, isOpen, onClose, paidIn, paidOut }: TotalsSheetProps) => (
  <BottomSheet isVisible={isOpen} onClose={onClose} accessibilityLabel={title}>
    <Text variant="header3" weight={800} mb="sm">
      {title}
    </Text>
    <Facts
      facts={[
        { label: 'Total Deposits', value: String(paidIn || '--') },
        { label: 'Total Withdrawals', value: String(paidOut || '--') },
      ]}
    />
  </BottomSheet>
);
