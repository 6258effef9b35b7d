export { FilterDynamic as filterDynamic } from './FilterDynamic';
