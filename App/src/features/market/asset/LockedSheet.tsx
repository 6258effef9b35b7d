import { View } from 'react-native';
import { add } from '@/core/money/decimal';
import { groupIndian } from '@/core/money/format';
import { type AnyRecord, readKeys } from '@/core/records';
import { stockIn } from '@/data/store/portfolioRecord';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { Text } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

const close = () => put('localState', { portfolioStakBottomSheet: false });

/** The sheet that tells how much of a holding is locked, and by what. */
export function LockedSheet({ symbol, isCoin }: { symbol: string; isCoin: boolean }) {
  const isVisible = useStore(({ localState }) => localState.portfolioStakBottomSheet);
  return (
    <BottomSheet isVisible={isVisible} onClose={close} accessibilityLabel="What is locked">
      <Locked symbol={symbol} isCoin={isCoin} />
    </BottomSheet>
  );
}

function Locked({ symbol, isCoin }: { symbol: string; isCoin: boolean }) {
  const quantity = useStore(({ user }, entry) => {
    if (!isCoin) return add(stockIn(user.usPortfolioData, symbol)?.blocked_quantity);
    const held = readKeys(entry('portfolioData.portfolio_balance'), [symbol]) as AnyRecord | undefined;
    return add(held?.blocked_balance_stake, held?.blocked_balance_order);
  });
  return (
    <View style={{ gap: 24 }}>
      <Text variant="header3" weight={800}>
        Locked {symbol.toUpperCase()}
      </Text>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <View style={{ flex: 1 }}>
          <Text variant="body" color="grey12" numberOfLines={2}>
            {isCoin ? 'Locked for Open order and Earn' : 'Locked for Limit/Market Order'}
          </Text>
        </View>
        <Text variant="label1" weight={700}>
          {groupIndian(quantity)} {symbol.toUpperCase()}
        </Text>
      </View>
    </View>
  );
}
