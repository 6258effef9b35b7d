import type { ReactNode } from 'react';
import type { LayoutNode } from '@/core/layout';
import { type Change, readChange } from '@/core/money/change';
import { parseAmount } from '@/core/money/parse';
import { Card } from '@/design-system/basics/Card';
import { ChangeFigure } from '@/design-system/basics/ChangeFigure';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Hr } from '@/design-system/basics/Hr';
import { Text } from '@/design-system/basics/Text';
import { AssetHeading, type AssetHeadingProps } from '@/design-system/financial/kit/AssetHeading';
import { type CaptionedFigure, FigureRow } from '@/design-system/financial/kit/FigureRow';
import { isGiven } from '@/design-system/financial/kit/figures';
import { FaintGlow } from '@/design-system/financial/kit/Glow';
import { RowFigures } from '@/design-system/financial/kit/RowFigures';
import { PressableView } from '@/design-system/frame/PressableView';
import { useTheme } from '@/design-system/theme/useTheme';
import { renderNode } from '@/sdui/core/renderNode';

/** The gain or loss of a holding. While that is unknown, the server's words stand in its place. */
export type Gain = Change | { direction: 1; words: string };

interface HoldingCardProps {
  name?: string;
  heading: AssetHeadingProps;
  gain?: Gain;
  gainLabel?: string;
  /** Shown in place of the gain. */
  right?: ReactNode;
  /** Shown below the heading, after a line. */
  footer?: ReactNode;
  /** Shown under the card, in the same frame. */
  below?: ReactNode;
  /** The part below also shows a leveraged position. */
  isBoosted?: boolean;
  onClick?: (event?: unknown) => unknown;
}

/** The card for one of the user's holdings. All asset classes share this look. */
export function HoldingCard({ name = '', heading, gain, below, footer, onClick, ...card }: HoldingCardProps) {
  const { theme } = useTheme();
  const holding = (
    <Card
      color="black01"
      radius="md"
      isOverflowHidden
      testId={`PortfolioAssetCardLite ${name}`}
      role={onClick && 'button'}
      onClick={onClick}
    >
      <Card p="sm" gap={12} flexDirection="row" alignItems="center">
        <FaintGlow direction={gain ? gain.direction : 1} />
        <AssetHeading {...heading} />
        {card.right ?? (gain && <GainBlock gain={gain} label={card.gainLabel} />)}
      </Card>
      {footer && (
        <>
          <Hr color="black02" />
          <Card px="sm" py="xsm" gap={12}>
            {footer}
          </Card>
        </>
      )}
    </Card>
  );
  if (!below) return holding;
  const color = theme === 'light' && !card.isBoosted ? 'black01_blue03' : 'black02';
  const framed = (
    <Card color={color} radius="md" isOverflowHidden>
      {holding}
      {below}
    </Card>
  );
  if (!onClick) return framed;
  return (
    // a finger may press anywhere in the frame, but the keyboard only stops at the card and at buttons below it
    <PressableView onClick={onClick} tabIndex={-1}>
      {framed}
    </PressableView>
  );
}

const GainBlock = ({ gain, label = '' }: { gain: Gain; label?: string }) => (
  <RowFigures>
    {'words' in gain ? (
      <Text variant="value4" weight={700} color="marketUp">
        {gain.words}
      </Text>
    ) : (
      <ChangeFigure variant="value4" weight={700} change={gain} />
    )}
    <Text variant="label1" weight={700} color="grey01_black04">
      {label}
    </Text>
  </RowFigures>
);

interface Footer {
  footerLabel1?: string;
  footerValue1?: string | number;
  footerLabel2?: string;
  footerValue2?: string | number;
  footerLabel3?: string;
  footerValue3?: string | number;
}
export interface HoldingProps extends Footer {
  /** Address of the logo. */
  coinIcon?: string;
  coinSymbol?: string;
  coinName?: string;
  /** The quantity, ready to be shown. */
  amount?: string;
  /** The profit or loss in percent. */
  percentChange?: string | number;
  percentChangeLabel?: string;
  /** The profit or loss with its sign. It also tells the direction of a percentage without one. */
  percentChangeWithSign?: string | number;
  /** Shown under the card, in place of the children. */
  earnFooter?: LayoutNode;
  onClick?: (event?: unknown) => unknown;
}

/** The gain in percent. A backend may send the sign of a loss with the percentage, with the amount, or with both. */
export function gainOf({ percentChange, percentChangeWithSign }: HoldingProps): Gain | undefined {
  if (!isGiven(percentChange)) return undefined;
  const isLoss = (parseAmount(percentChangeWithSign) ?? 0) < 0;
  return (
    readChange(percentChange, isLoss ? false : undefined) ?? { direction: 1, words: String(percentChange) }
  );
}

/** The heading of a holding: its quantity above its name. Without a logo, the first letter of the symbol is drawn. */
export const headingOf = ({ coinIcon, coinSymbol, coinName }: HoldingProps, amount?: string) => ({
  logo: <CoinIcon src={coinIcon} alt={coinSymbol} size="lg" />,
  title: amount,
  subTitle: coinName,
});

/** Whether the card shows figures: only when the layout has a caption for at least one. */
export const hasFigures = (card: Footer) => !!(card.footerLabel1 || card.footerLabel2 || card.footerLabel3);

/** The row of figures on a holding's card, such as its value, its cost and its profit. */
export function Figures(card: Footer) {
  const figures: readonly CaptionedFigure[] = [
    { caption: card.footerLabel1, value: card.footerValue1 },
    { caption: card.footerLabel2, value: card.footerValue2 },
    { caption: card.footerLabel3, value: card.footerValue3 },
  ];
  return <FigureRow captionProps={{ variant: 'label1' }} figures={figures} />;
}

export const belowOf = (earnFooter: LayoutNode | undefined, children: ReactNode) =>
  earnFooter?.type ? renderNode(earnFooter, 'earnFooter') : children;
