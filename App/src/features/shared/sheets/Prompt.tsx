import { type ReactNode, useEffect } from 'react';
import { logService } from '@/core/telemetry/log';
import { Box } from '@/design-system/basics/Box';
import { Button } from '@/design-system/basics/Button';
import { Grid } from '@/design-system/basics/Grid';
import { Text } from '@/design-system/basics/Text';
import type { ButtonVariant, TextVariant } from '@/design-system/theme/vocabulary';
import { closeSheet } from './closeSheet';

interface PromptButton {
  title: string;
  variant?: ButtonVariant;
  press: () => unknown;
  /** The event that a press logs. */
  event?: string;
}
interface PromptProps {
  title: string;
  content: string;
  contentVariant?: TextVariant;
  picture?: ReactNode;
  buttons: readonly PromptButton[];
  /** Logs an event of its own when it appears. */
  isLogged?: boolean;
}

export const closeButton = { title: 'Close', variant: 'secondary', press: closeSheet } as const;

/** The content of a sheet with a short message and buttons. */
export function Prompt({ title, content, contentVariant = 'body', ...props }: PromptProps) {
  const { picture, buttons, isLogged } = props;
  useEffect(() => {
    if (!isLogged) return;
    const allProperties = { state: `${title} bottomsheet shown.`, value: content };
    logService({ name: 'BottomSheet Shown', allProperties });
  }, [isLogged, title, content]);
  return (
    <>
      {picture && (
        <Box alignItems="center" pb="6b">
          {picture}
        </Box>
      )}
      <Text variant="header3" weight={800} textAlign="center">
        {title}
      </Text>
      <Text variant={contentVariant} color="grey01_black04" textAlign="center" mt="xs" mb="xl">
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
              if (event) logService({ name: event });
              return press();
            }}
          />
        ))}
      </Grid>
    </>
  );
}
