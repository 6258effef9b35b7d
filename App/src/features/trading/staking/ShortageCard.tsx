import { View } from 'react-native';
import { groupIndian } from '@/core/money/format';
import { navigate } from '@/core/navigation/navigation';
import { Card } from '@/design-system/basics/Card';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import type { StakingOffer } from './offer';

/** Tells users that they have too little of the coin, and lets them buy it first. */
export function ShortageCard({ offer }: { offer: StakingOffer }) {
  const { symbol, min_staking_amount: least } = offer;
  const coin = symbol.toUpperCase();
  const buy = () =>
    navigate('TRADE', {
      mode: 'buy',
      assetCoinSymbol: symbol,
      staking: true,
      warning: `You need a minimum of ${groupIndian(least)} ${coin} to Earn`,
      stakingParams: { data: offer },
      pageQuery: 'TradeInput',
    });
  return (
    <Card color="error" radius="md" p="sm" flexDirection="row" alignItems="center" gap={12}>
      <View style={{ flex: 1 }}>
        <Text variant="label1" weight={700}>
          {`You don't have enough ${coin} balance to lock`}
        </Text>
      </View>
      <Pills label="Buy Now" size="sm" variant="quinary" borderRadius="xxl" onClick={buy} />
    </Card>
  );
}
