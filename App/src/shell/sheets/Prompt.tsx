/*
 * Draws a prompt from plain data: an optional picture, a title, a text and one column for each
 * button. It also does the logging, so the data need only name the events.
 */
import { useEffect } from 'react';
import Animated from 'react-native-reanimated';
import { calculatedENV } from '@/core/config/settings';
import { logService } from '@/core/telemetry/log';
import { Box } from '@/design-system/basics/Box';
import { Button } from '@/design-system/basics/Button';
import { Grid } from '@/design-system/basics/Grid';
import { IdentityPicture } from '@/design-system/basics/IdentityPicture';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';
import type { PromptData } from './prompts';

/**
 * Each run goes from 4 below the resting place to 4 above it in 1.2 seconds. The next one goes the
 * same way back, so the picture never jumps.
 */
const floating = {
  animationName: { from: { transform: [{ translateY: 4 }] }, to: { transform: [{ translateY: -4 }] } },
  animationDuration: 1200,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

/**
 * These are components and not finished elements, so the address of the bank picture is read when
 * it is drawn and not when the module loads.
 */
const pictures = {
  identity: () => (
    <Animated.View style={floating}>
      <IdentityPicture />
    </Animated.View>
  ),
  bank: () => <Image src={`${calculatedENV('ASSET_URL')}/assets/add_bank_account.png`} width={164} />,
};

/** What one of the prompts says, and its buttons. */
export function Prompt({ title, content, picture, buttons, isLogged }: PromptData) {
  const Picture = picture && pictures[picture];
  // Drawing again with the same texts logs nothing more, as the effect depends on them and on
  // `isLogged` alone.
  useEffect(() => {
    if (!isLogged) return;
    const allProperties = { state: `${title} bottomsheet shown.`, value: content };
    logService({ name: 'BottomSheet Shown', allProperties });
  }, [isLogged, title, content]);
  return (
    <>
      {Picture && (
        <Box alignItems="center" pb="6b">
          <Picture />
        </Box>
      )}
      <Text variant="header3" weight={800} textAlign="center">
        {title}
      </Text>
      <Text variant="body" color="grey01_black04" textAlign="center" mt="xs" mb="xl">
        {content}
      </Text>
      <Grid numColumns={buttons.length}>
        {buttons.map(({ title, variant, press, event }) => (
          <Button
            key={title}
            title={title}
            variant={variant}
            isButtonFluid
            onClick={() => {
              // The event is logged before the action, so an action that throws does not lose it.
              if (event) logService({ name: event });
              return press();
            }}
          />
        ))}
      </Grid>
    </>
  );
}
