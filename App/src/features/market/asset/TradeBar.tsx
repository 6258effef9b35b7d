import { View } from 'react-native';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { runAction } from '@/sdui/kit/runAction';
import { buy, sell } from './buying';

const createAlert = (symbol: string) => {
  const value = (of: string) => ({ value: of });
  const eventDetails = {
    event_name: 'Clicked',
    component_name: 'Create Price Alert CTA',
    event_properties: {
      page: value('ASSET'),
      path: value('ASSET'),
      assetSymbol: value(symbol),
      assetClass: value('CRYPTO'),
    },
  };
  return runAction('goToPage', { page: 'CREATE_PRICE_ALERT', params: { symbol, eventDetails } });
};

interface TradeBarProps {
  symbol: string;
  name: string;
  /** The user may trade. */
  isReady: boolean;
  /** The page that would have said what they can do about it did not come. */
  hasFailed: boolean;
  isBuyClosed: boolean;
  isSellClosed: boolean;
}

/**
 * Why a button is off. Users who may not trade yet soon see other buttons instead, so they only get a reason when the
 * page has failed to load.
 */
function reasonFor({ name, isReady, hasFailed, isBuyClosed, isSellClosed }: TradeBarProps) {
  if (!isReady) return hasFailed ? 'Your account is not ready to trade yet' : undefined;
  if (!isBuyClosed && !isSellClosed) return undefined;
  const closed = isBuyClosed && isSellClosed ? 'traded' : isBuyClosed ? 'bought' : 'sold';
  return `${name} cannot be ${closed} at the moment`;
}

/** The buttons to buy and sell a coin, and to set an alert for its price. */
export function TradeBar(props: TradeBarProps) {
  const { symbol, isReady, isBuyClosed, isSellClosed } = props;
  const reason = reasonFor(props);
  return (
    <View style={{ gap: 8 }}>
      {!!reason && (
        <Text variant="label2" color="grey01_black04" textAlign="center">
          {reason}
        </Text>
      )}
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <Card color="black01" borderColor="black03" p="sm">
          <Icon
            name="notification_add_white"
            isPadding
            accessibilityLabel="Set a price alert"
            onClick={() => createAlert(symbol)}
          />
        </Card>
        <View style={{ flex: 1 }}>
          <Button title="Buy" isButtonFluid disabled={!isReady || isBuyClosed} onClick={() => buy(symbol)} />
        </View>
        <View style={{ flex: 1 }}>
          <Button
            title="Sell"
            variant="quaternary"
            isButtonFluid
            disabled={!isReady || isSellClosed}
            onClick={() => sell(symbol)}
          />
        </View>
      </View>
    </View>
  );
}
