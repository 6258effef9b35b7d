import type { LayoutNode } from '@/core/layout';
import { widget } from '@/design-system/frame/widget';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import {
  belowOf,
  Figures,
  gainOf,
  HoldingCard,
  type HoldingProps,
  hasFigures,
  headingOf,
} from './HoldingCard';

export interface PortfolioAssetCardLiteProps extends HoldingProps {
  assetType?: string;
  /** Nodes about a plan that pays for the fund automatically. */
  autopay?: { components?: readonly LayoutNode[] };
}

const isFund = (type = '') => type === 'Mutual Funds' || type === 'MUTUAL_FUNDS';

/**
 * A fund's name gets two lines and a bright colour: it is long, and the logo is the same for all funds of a company.
 */
function fundHeading({ coinIcon, coinName, amount }: HoldingProps) {
  const name = { numberOfLines: 2, color: 'white' } as const;
  return amount
    ? { icon: coinIcon, title: amount, subTitle: coinName, subTitleProps: name }
    : { icon: coinIcon, title: coinName, titleProps: name };
}

/** One of the user's holdings in any asset class, with the figures that the layout brings. */
export const PortfolioAssetCardLite = widget<PortfolioAssetCardLiteProps>(
  'PortfolioAssetCardLite',
  {},
  ({ autopay, ...card }) => (
    <HoldingCard
      name={card.coinName}
      heading={isFund(card.assetType) ? fundHeading(card) : headingOf(card, card.amount)}
      gain={gainOf(card)}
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
