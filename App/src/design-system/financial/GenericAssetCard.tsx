import { widget } from '@/design-system/frame/widget';
import { AssetCard, type AssetCardProps } from './AssetCard';

export interface GenericAssetCardProps extends AssetCardProps {
  coinName: string;
  coinIcon: string;
  /** The price at which the user gets an alert. */
  priceAlertLabel: string;
}

/** An asset for which the user has set a price alert. */
export const GenericAssetCard = widget<GenericAssetCardProps>(
  'GenericAssetCard',
  {
    required: ['coinName', 'coinIcon'],
    anyOf: ['priceAlertLabel'],
    fetched: { coinName: 'text', coinIcon: 'text', priceAlertLabel: 'text' },
  },
  ({ priceAlertLabel, onError: _, ...asset }) => (
    <AssetCard priceAlertProps={{ label: priceAlertLabel }} {...asset} />
  ),
);
