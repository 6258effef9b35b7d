export { IEAssetChip as ieAssetChip } from './IEAssetChip';
export { IEAssetOptionsSection as ieAssetOptionsSection } from './IEAssetOptionsSection';
export { IEContractsCard as ieContractsCard } from './IEContractsCard';
