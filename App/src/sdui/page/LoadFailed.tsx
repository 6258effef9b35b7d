import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { View } from 'react-native';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { useTheme } from '@/design-system/theme/useTheme';
import { doneBefore } from '@/sdui/kit/openAfter';
import { runAction } from '@/sdui/kit/runAction';

interface LoadFailedProps {
  onRetry: () => void;
  /** For a page that would have brought its own way back. */
  onBack?: () => void;
}

/** Takes the place of a page that could not be loaded. If something was done for the user before, it says so. */
export function LoadFailed({ onRetry, onBack }: LoadFailedProps) {
  const page = useContext(NavigationRouteContext)?.key;
  const done = doneBefore(page);
  const look = done?.look;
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
        {done?.title ?? 'Something went wrong'}
      </Text>
      {done && (
        <Text variant="label1" textAlign="center">
          {done.words}
        </Text>
      )}
      <Text variant="label1" color="grey01_black04" textAlign="center" mb="md">
        {done
          ? 'We could not load the page that follows.'
          : 'We could not load this page. Please check your connection and try again.'}
      </Text>
      {look && <Button title={look.title} variant="primary" onClick={() => runAction('goToPage', look)} />}
      <Button
        // nothing but the page is tried again
        title={done ? 'Load the page' : 'Try again'}
        variant={look ? 'ghost' : 'primary'}
        onClick={onRetry}
      />
      {onBack && <Button title="Go back" variant="ghost" onClick={onBack} />}
    </View>
  );
}
