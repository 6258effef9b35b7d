/*
 * Offers the home's two header components, its first load of data and its hook for asset classes
 * as one fragment.
 */
import { fragment } from '@/core/layout';
import { HomeHeader } from './header/HomeHeader';
import { RedirectArrow } from './header/RedirectArrow';
import { loadHomeData, useAssetClasses } from './initialData';

export const home = fragment({
  components: {
    homeHeader: () => HomeHeader,
    paRedirectLottie: () => RedirectArrow,
  },
  preload: { loadHomeData },
  live: { useAssetClasses },
});
