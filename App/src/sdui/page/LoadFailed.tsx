import { View } from 'react-native';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { useThemeName } from '@/design-system/frame/widget';
import { themes } from '@/design-system/theme/theme';

interface LoadFailedProps {
  onRetry: () => void;
  /** For a page that would have brought its own way back. */
  onBack?: () => void;
}

/** In place of a page that did not come. */
export function LoadFailed({ onRetry, onBack }: LoadFailedProps) {
  const theme = useThemeName();
  return (
    <View
      style={{
        flex: 1,
        justifyContent: 'center',
        gap: 12,
        padding: 24,
        backgroundColor: themes[theme].screen.black01,
      }}
    >
      <Text variant="header4" weight={700} textAlign="center">
        Something went wrong
      </Text>
      <Text variant="label1" color="grey01_black04" textAlign="center" mb="md">
        We could not load this page. Please check your connection and try again.
      </Text>
      <Button title="Try again" variant="primary" onClick={onRetry} />
      {onBack && <Button title="Go back" variant="ghost" onClick={onBack} />}
    </View>
  );
}
