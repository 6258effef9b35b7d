import type { ComponentProps } from 'react';
import { AssetsListCard } from '@/design-system/financial/AssetsListCard';
import { AssetCardLite, type AssetCardLiteProps, type LiteAsset } from './AssetCardLite';

function Row({ currency, customRealtimeProps, ...asset }: LiteAsset & Omit<AssetCardLiteProps, 'item'>) {
  return <AssetCardLite item={{ attributes: asset }} {...{ currency, customRealtimeProps }} />;
}

/** The card of top movers and the like, with the rows that the app's lists have everywhere. */
export const AssetListCardWrapper = (props: ComponentProps<typeof AssetsListCard>) => (
  <AssetsListCard {...props} CustomAssetCard={Row as typeof props.CustomAssetCard} />
);
