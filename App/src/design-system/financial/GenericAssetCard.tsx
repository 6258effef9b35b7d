import { widget } from '@/design-system/frame/widget';
import { AssetCard, type AssetCardProps } from './AssetCard';

export interface GenericAssetCardProps extends AssetCardProps {
  coinName: string;
  coinIcon: string;
  /** At which price the user is told. */
  priceAlertLabel: string;
}

/** An asset whose price the user has asked to be told of. */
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
