import type { LayoutNode } from '@/core/layout';
import { widget } from '@/design-system/frame/widget';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import {
  belowOf,
  Figures,
  HoldingCard,
  type HoldingProps,
  hasFigures,
  headingOf,
  readGain,
} from './HoldingCard';

export interface PortfolioAssetCardLiteProps extends HoldingProps {
  assetType?: string;
  /** A plan that pays for it by itself. */
  autopay?: { components?: readonly LayoutNode[] };
}

const isFund = (type = '') => type === 'Mutual Funds' || type === 'MUTUAL_FUNDS';

/** The name of a fund is long, and the only thing that tells it from others of its house. */
function fundHeading({ coinIcon, coinName, amount }: HoldingProps) {
  const name = { numberOfLines: 2, color: 'white' } as const;
  return amount
    ? { icon: coinIcon, title: amount, subTitle: coinName, subTitleProps: name }
    : { icon: coinIcon, title: coinName, titleProps: name };
}

/** One holding of any asset class, as the server values it. */
export const PortfolioAssetCardLite = widget<PortfolioAssetCardLiteProps>(
  'PortfolioAssetCardLite',
  {},
  ({ autopay, ...card }) => (
    <HoldingCard
      name={card.coinName}
      heading={isFund(card.assetType) ? fundHeading(card) : headingOf(card, card.amount)}
      gain={readGain(card.percentChange)}
      gainLabel={card.percentChangeLabel}
      footer={
        hasFigures(card) && (
          <>
            <Figures {...card} />
            {autopay?.components && <LayoutNodes nodes={autopay.components} />}
          </>
        )
      }
      below={belowOf(card.earnFooter, card.children)}
      onClick={card.onClick}
    />
  ),
);
