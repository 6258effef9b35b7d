import { View } from 'react-native';
import { Button } from '@/design-system/foundation/Button';
import { Text } from '@/design-system/foundation/Text';
import { themes } from '@/design-system/foundation/theme';
import { useThemeName } from '@/design-system/foundation/widget';

/** In place of a page that did not come. */
export function LoadFailed({ onRetry }: { onRetry: () => void }) {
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
      <Text variant="label1" color="grey01" textAlign="center" mb="md">
        We could not load this page. Please check your connection and try again.
      </Text>
      <Button title="Try again" variant="primary" onClick={onRetry} />
    </View>
  );
}
