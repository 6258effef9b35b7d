import type { ComponentProps } from 'react';
import type { AssetCardProps } from '@/design-system/financial/AssetCard';
import { AssetsListCard } from '@/design-system/financial/AssetsListCard';
import { AssetCardLite, type AssetCardLiteProps, type LiteAsset } from './AssetCardLite';

function Row({ currency, customRealtimeProps, ...asset }: LiteAsset & Omit<AssetCardLiteProps, 'item'>) {
  return <AssetCardLite item={{ attributes: asset }} {...{ currency, customRealtimeProps }} />;
}

interface Props extends Omit<ComponentProps<typeof AssetsListCard>, 'tabBody'> {
  tabBody: readonly (readonly (AssetCardProps & LiteAsset)[])[];
}

/** The card for short lists such as the top movers, with the same rows as the market lists. */
export const AssetListCardWrapper = (props: Props) => (
  <AssetsListCard {...props} CustomAssetCard={Row as typeof props.CustomAssetCard} />
);
