import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { useInsets } from '@/design-system/frame/useInsets';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, IconName } from '@/design-system/theme/vocabulary';
import { Rays } from './Rays';
import { ScratchSurface } from './ScratchSurface';

export interface ScratchCardProps {
  width?: number;
  height?: number;
  /** Address of the picture that is scratched away. A card that cannot be scratched shows nothing else. */
  scratchCardImage?: string;
  /** Colour behind the prize. The children are the prize. */
  scratchCardColor?: CardColour;
  /** How many per cent of the card have to be scratched off. */
  threshold?: number;
  isScratchable?: boolean;
  /** The prize belongs to the user: nothing covers it any more. */
  redeemed?: boolean;
  onScratchDone?: () => unknown;
  title?: string;
  subtitle?: string;
  buttonTitle?: ReactNode;
  ctaDisabled?: boolean;
  onClick?: (event?: unknown) => unknown;
  closeIcon?: IconName;
  onClose?: (event?: unknown) => unknown;
}

/** A page with a reward that the user uncovers by scratching. */
export const ScratchCard = widget<ScratchCardProps>(
  'ScratchCard',
  { kinds: { threshold: 'number' } },
  ({ isScratchable = true, redeemed = false, closeIcon = 'close_black', onClose, ...props }) => {
    const { tokens, text } = useTheme();
    const { height } = useWindowDimensions();
    const insets = useInsets();
    const isWon = isScratchable && redeemed;
    return (
      <View
        testID={props.testId}
        style={{
          flexGrow: 1,
          minHeight: height,
          overflow: 'hidden',
          backgroundColor: tokens[isWon ? 'brand01.01' : 'brand05.01'],
        }}
      >
        <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: space(4) }}>
          {isWon && <Rays />}
          <Prize {...props} isScratchable={isScratchable} redeemed={redeemed} />
        </View>
        <Panel {...props} />
        {onClose && (
          <View style={{ position: 'absolute', top: Math.max(space(10), insets.top), right: space(6) }}>
            <Icon
              name={closeIcon}
              // the page is bright in the dark theme, and dark in the other
              tint={isWon ? text.white_white : text.black_white}
              size="md"
              accessibilityLabel="Close"
              isPadding
              onClick={onClose}
            />
          </View>
        )}
      </View>
    );
  },
);

function Prize({ width = 280, height = 280, ...props }: ScratchCardProps & { children?: ReactNode }) {
  const { white_white } = useTheme().card;
  const frame = { borderRadius: space(5), overflow: 'hidden', backgroundColor: white_white } as const;
  if (!props.isScratchable)
    return (
      <View style={frame}>
        <Picture addresses={[props.scratchCardImage]} resizeMode="cover" style={{ width, height: width }} />
      </View>
    );
  return (
    <View style={frame}>
      <Card
        color={props.scratchCardColor ?? 'lime_secondary05'}
        width={width}
        height={height}
        isPadding
        alignItems="center"
        justifyContent="center"
      >
        {/* a screen reader must not tell the prize before it is uncovered */}
        <View aria-hidden={!props.redeemed}>{props.children}</View>
      </Card>
      {!props.redeemed && (
        <Animated.View exiting={FadeOut} style={StyleSheet.absoluteFill}>
          <ScratchSurface
            width={width}
            height={height}
            cover={props.scratchCardImage}
            threshold={props.threshold ?? 50}
            onDone={() => props.onScratchDone?.()}
          />
        </Animated.View>
      )}
    </View>
  );
}

/** Says what was won, and what to do with it. */
function Panel({ title, subtitle, buttonTitle, ctaDisabled, onClick }: ScratchCardProps) {
  const { tokens } = useTheme();
  const { bottom } = useInsets();
  if (!title && !subtitle && !buttonTitle) return null;
  return (
    <View
      style={{
        padding: space(6),
        paddingBottom: space(6) + bottom,
        gap: space(2),
        borderTopLeftRadius: space(8),
        borderTopRightRadius: space(8),
        backgroundColor: tokens['brand05.02'],
      }}
    >
      {!!title && (
        <Text variant="header3" weight={800} textAlign="center">
          {title}
        </Text>
      )}
      {!!subtitle && (
        <Text variant="title2" weight={800} textAlign="center" color="grey01_black04">
          {subtitle}
        </Text>
      )}
      {!!buttonTitle && (
        <View style={{ marginTop: space(14) }}>
          <Button title={buttonTitle} isButtonFluid disabled={ctaDisabled} onClick={onClick} />
        </View>
      )}
    </View>
  );
}
