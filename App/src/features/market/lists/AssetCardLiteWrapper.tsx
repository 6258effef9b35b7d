import { AssetCardLite, type AssetCardLiteProps, type LiteAsset } from './AssetCardLite';

/** The live row of an asset as a node of its own. */
export const AssetCardLiteWrapper = (attributes: LiteAsset & Omit<AssetCardLiteProps, 'item'>) => (
  <AssetCardLite {...attributes} item={{ attributes }} />
);
