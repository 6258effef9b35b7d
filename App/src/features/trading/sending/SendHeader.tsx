import { goBack, navigate } from '@/core/navigation/navigation';
import { Text } from '@/design-system/basics/Text';
import { PadHeader } from '@/features/shared/orders/PadHeader';

/** Heads the pages on which coins are sent. */
export const SendHeader = ({ currency, hasAddresses }: { currency: string; hasAddresses?: boolean }) => (
  <PadHeader
    symbol={currency}
    title={`Send ${currency.toUpperCase()}`}
    onBack={goBack}
    end={
      hasAddresses && (
        <Text
          variant="body"
          weight={800}
          color="blue01"
          addHitSlop
          onClick={() => navigate('MANAGE_ADDRESS', { currency })}
        >
          Address
        </Text>
      )
    }
  />
);
