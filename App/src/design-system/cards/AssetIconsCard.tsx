/*
 * Shows a card with a label and a button, and beside them either lines of drifting logos or one
 * animation. The children are turned into a list, split into lines by `logoLines`, and each line
 * is moved by its own `Drift`. Card and button share one handler, so a press on either opens the
 * same thing.
 */
import { View } from 'react-native';
import { promotions } from '@/content/animations/promotions';
import { useWidth } from '@/core/react/useWidth';
import { own } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { Drift } from '@/design-system/basics/Drift';
import { Lottie, type LottieProps } from '@/design-system/basics/Lottie';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { type Child, childList } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { logoLines } from './logoLines';

export interface AssetIconsCardProps {
  label: string;
  ctaLabel: string;
  /**
   * Called from both the card and the pill. The argument is typed `unknown`, so a handler has to
   * check it before using it.
   */
  onCTAClick: (pressed?: unknown) => unknown;
  backgroundColor?: CardColour;
  /** Puts label and button above the logos instead of below. */
  showContentOnTop?: boolean;
  /** An animation in place of the logos. */
  isLottieAnimation?: boolean;
  /**
   * The key of the animation. It matters only with `isLottieAnimation`; if no animation is found
   * for it, the card shows just label and button and does not go back to the logos.
   */
  sourceLottie?: keyof typeof promotions | '';
  resizeMode?: LottieProps['resizeMode'];
  /**
   * True unless set to false.
   */
  isHorizontallyExpanded?: boolean;
}

/** Milliseconds in which all logos of the first line pass once. The other lines move at the same speed. */
const PASS = 30_000;

/**
 * Each line lasts in proportion to its number of logos, which gives every logo the same time. With
 * 10 logos in the first line and 8 in the second, the first takes 30,000 ms and the second 30,000
 * * 8 / 10 = 24,000 ms, so 3,000 ms per logo in both. Every second line also starts with a phase
 * of half a logo, here 0.5 / 8 = 0.0625, so that the logos of neighbouring lines do not stand in
 * columns.
 */
function Logos({ lines }: { lines: readonly Child[][] }) {
  const longest = lines[0]?.length ?? 1;
  return (
    <View style={{ gap: space(3) }}>
      {lines.map((line, i) => (
        <Drift
          // biome-ignore lint/suspicious/noArrayIndexKey: there are always the same three
          key={i}
          duration={(PASS * line.length) / longest}
          phase={i % 2 ? 0.5 / line.length : 0}
        >
          {line.map((logo) => (
            <View key={logo.key} style={{ paddingLeft: space(3) }}>
              {logo}
            </View>
          ))}
        </Drift>
      ))}
    </View>
  );
}

/** A card that opens a group of assets, whose logos move past. */
export const AssetIconsCard = widget<AssetIconsCardProps>(
  'AssetIconsCard',
  {
    required: ['children', 'label', 'ctaLabel', 'onCTAClick'],
    fetched: { children: 'object', label: 'text', ctaLabel: 'text', onCTAClick: 'function' },
  },
  ({ children, label, ctaLabel, onCTAClick, showContentOnTop = true, sourceLottie, ...props }) => {
    // Used only by the animation, but read on every render because hooks must run in the same
    // order each time.
    const width = useWidth();
    const animation = own(promotions, sourceLottie);
    // Built once and placed either before or after the logos. The card adds its own padding only
    // on the side away from these words, as they bring their own.
    const words = (
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: space(4),
          paddingTop: space(8),
          paddingBottom: space(6),
          paddingHorizontal: space(5),
        }}
      >
        <Text variant="header3" weight={800} color="black01" flexShrink={1}>
          {label}
        </Text>
        <Pills
          label={ctaLabel}
          variant="quinary"
          size="lg"
          icon="right_arrow_white"
          iconPosition="right"
          iconSize="xxs"
          onClick={onCTAClick}
        />
      </View>
    );
    return (
      <Card
        color={props.backgroundColor ?? 'white_blue'}
        radius="xl"
        pt={showContentOnTop ? undefined : 'xl'}
        pb={showContentOnTop ? 'xl' : undefined}
        isOverflowHidden
        isHorizontallyExpanded={props.isHorizontallyExpanded ?? true}
        applyScalingFeedback={false}
        onClick={onCTAClick}
        testId={props.testId}
      >
        {showContentOnTop && words}
        {!props.isLottieAnimation && <Logos lines={logoLines(childList(children))} />}
        {props.isLottieAnimation && animation && (
          <Lottie source={animation} width={width} height={275} resizeMode={props.resizeMode ?? 'contain'} />
        )}
        {!showContentOnTop && words}
      </Card>
    );
  },
);
