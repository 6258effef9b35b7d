import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { View } from 'react-native';
import { readPath } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { useTheme } from '@/design-system/theme/useTheme';
import { runAction } from '@/sdui/kit/runAction';

const showOrders = () => runAction('goToPage', { page: 'ORDERS' });

interface LoadFailedProps {
  onRetry: () => void;
  /** For a page that would have brought its own way back. */
  onBack?: () => void;
}

/** In place of a page that did not come. */
export function LoadFailed({ onRetry, onBack }: LoadFailedProps) {
  const route = useContext(NavigationRouteContext);
  // after a reload of the browser it comes out of the address, as a text
  const isOrderAccepted = String(readPath(route, 'params.isOrderAccepted')) === 'true';
  const { screen } = useTheme();
  return (
    <View
      style={{
        flex: 1,
        justifyContent: 'center',
        gap: 12,
        padding: 24,
        backgroundColor: screen.black01,
      }}
    >
      <Text variant="header4" weight={700} textAlign="center">
        {isOrderAccepted ? 'Your order is placed' : 'Something went wrong'}
      </Text>
      <Text variant="label1" color="grey01_black04" textAlign="center" mb="md">
        {isOrderAccepted
          ? 'We could not load its page, but you find it among your orders.'
          : 'We could not load this page. Please check your connection and try again.'}
      </Text>
      {isOrderAccepted && <Button title="My orders" variant="primary" onClick={showOrders} />}
      <Button title="Try again" variant={isOrderAccepted ? 'ghost' : 'primary'} onClick={onRetry} />
      {onBack && <Button title="Go back" variant="ghost" onClick={onBack} />}
    </View>
  );
}
