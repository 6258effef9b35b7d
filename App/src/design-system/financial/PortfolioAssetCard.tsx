/*
 * Shows one holding as a card within a card: the outer one gives background and corners, the inner
 * one takes the press. The top part sets the asset's heading against its worth and percentage
 * change, and an optional footer lists up to three captioned figures. Amounts arrive ready to be
 * shown, so no sum is done here; only the change goes to ChangeText as a raw value.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { CardColour, Radius } from '@/design-system/theme/vocabulary';
import { AssetHeading } from './kit/AssetHeading';
import { ChangeText } from './kit/ChangeText';
import { FigureRow } from './kit/FigureRow';
import { RowFigures } from './kit/RowFigures';

/**
 * Four of these fields are required, and the widget options also list a kind for each under
 * `fetched`. A field that changes between required and optional has to be changed in both the type
 * and the options.
 */
export interface PortfolioAssetCardProps {
  coinName: string;
  /** Address of the logo. */
  coinIcon: string;
  /** What the holding is worth, ready to be shown. */
  amount?: string;
  /**
   * Goes to ChangeText as it comes, as a number or as text.
   */
  percentChange: number | string;
  /** "Profit%" */
  percentChangeLabel: string;
  /**
   * Set as the accessibility label of the coin's name; the visible name stays `coinName`.
   */
  coinNameAccessLabel?: string;
  /**
   * The footer and its rule appear when at least one of the three labels is non-empty. A value
   * without any label does not open it, but once it is open all three pairs go to FigureRow,
   * including those without a label.
   */
  footerLabel1?: string;
  footerValue1?: string | number;
  footerLabel2?: string;
  footerValue2?: string | number;
  footerLabel3?: string;
  footerValue3?: string | number;
  /**
   * The inner card gets the 'button' role only when this is given, so a card that cannot be
   * pressed is not announced as a button.
   */
  onClick?: (event?: unknown) => unknown;
  /**
   * Colours the outer card, behind the 'black01' inner one. Only a missing value falls back to
   * 'transparent'.
   */
  bgCardColor?: CardColour;
  /**
   * Corners of the outer card, 'lg' when missing.
   */
  bgRadius?: Radius;
}

/** One holding of a portfolio. */
export const PortfolioAssetCard = widget<PortfolioAssetCardProps>(
  'PortfolioAssetCard',
  {
    required: ['coinName', 'coinIcon', 'percentChange', 'percentChangeLabel'],
    fetched: { coinName: 'text', coinIcon: 'text', percentChange: 'number', percentChangeLabel: 'text' },
  },
  ({ coinName, amount, onClick, ...card }) => (
    <Card color={card.bgCardColor ?? 'transparent'} radius={card.bgRadius ?? 'lg'}>
      <Card color="black01" role={onClick && 'button'} onClick={onClick}>
        <Card p="sm" gap={12} flexDirection="row" alignItems="center">
          <AssetHeading
            icon={card.coinIcon}
            title={coinName}
            titleProps={{ accessibilityLabel: card.coinNameAccessLabel }}
          />
          <RowFigures>
            <Text variant="value4" weight={800}>
              {amount ?? ''}
            </Text>
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
              <Text variant="label2" color="grey01_black04">
                {card.percentChangeLabel}
              </Text>
              <ChangeText value={card.percentChange} />
            </View>
          </RowFigures>
        </Card>
        {(card.footerLabel1 || card.footerLabel2 || card.footerLabel3) && (
          <>
            <Hr color="black02" />
            <Card px="sm" py="xsm">
              <FigureRow
                captionProps={{ variant: 'label1' }}
                figures={[
                  { caption: card.footerLabel1, value: card.footerValue1 },
                  { caption: card.footerLabel2, value: card.footerValue2 },
                  { caption: card.footerLabel3, value: card.footerValue3 },
                ]}
              />
            </Card>
          </>
        )}
      </Card>
    </Card>
  ),
);
