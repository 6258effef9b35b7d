export { ManageSips } from './ManageSips';
