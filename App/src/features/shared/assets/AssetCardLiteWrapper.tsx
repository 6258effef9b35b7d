import { AssetCardLite, type LiteAsset } from './AssetCardLite';

/** The live row of an asset as a node of its own. */
export const AssetCardLiteWrapper = (attributes: LiteAsset) => (
  <AssetCardLite {...attributes} item={{ attributes }} />
);
