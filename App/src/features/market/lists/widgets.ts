export {
  BottomFilter as dropDownFilter,
  BottomFilter as dropDownFilterV2,
} from '@/features/market/filters/BottomFilter';
export { HeaderFilter as headerFilter } from '@/features/market/filters/HeaderFilter';
export { Explore as explore } from '@/features/market/tab/Explore';
export { ExchangePillTabLayout as exchangePillTabLayout } from './ExchangePillTabLayout';
export { ExchangeTabLayout as tabLayout } from './ExchangeTabLayout';
export { LoadedPillTabBody as loadedPillTabBody } from './LoadedPillTabBody';
