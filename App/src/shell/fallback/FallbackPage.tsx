import { type ReactNode, useEffect } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { hide as hideStartPicture } from '@/core/platform/startPicture';
import { useHardwareBack } from '@/core/react/focus';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { useTheme } from '@/design-system/theme/useTheme';

export const SORRY = 'Sorry about that. Our team is looking into this. Please try again after some time';

interface FallbackPageProps {
  picture: ReactNode;
  title: string;
  titleVariant?: 'header3' | 'header4';
  text: string;
  /** Left out when the page goes away by itself. */
  onRetry?: () => unknown;
}

/** Covers the whole app and says why it cannot be used now. */
export function FallbackPage({ picture, title, titleVariant = 'header4', text, onRetry }: FallbackPageProps) {
  const { screen } = useTheme();
  useEffect(hideStartPicture, []);
  // back closes the app: otherwise it would move through the pages that are covered
  useHardwareBack(() => {
    BackHandler.exitApp();
    return true;
  });
  return (
    <View role="alert" style={[styles.page, { backgroundColor: screen.black01 }]}>
      {picture}
      <Text variant={titleVariant} weight={800} textAlign="center" mt="md">
        {title}
      </Text>
      <Text color="grey01_black04" variant="body" textAlign="center" mt="xs">
        {text}
      </Text>
      {onRetry && (
        <View style={styles.button}>
          <Button title="Retry" isButtonFluid onClick={onRetry} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
  },
  button: { alignSelf: 'stretch', marginTop: 48 },
});
