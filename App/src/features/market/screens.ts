export { CreatePriceAlerts } from './alerts/CreatePriceAlerts';
export { PriceAlerts } from './alerts/PriceAlerts';
export { Asset } from './asset/Asset';
export { Search } from './search/Search';
export { AssetHome } from './tab/AssetHome';
export { Market } from './tab/Market';
