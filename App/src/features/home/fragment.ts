import { fragment } from '@/core/layout';
import { HomeHeader } from './header/HomeHeader';
import { RedirectArrow } from './header/RedirectArrow';

export const home = fragment({
  components: {
    homeHeader: () => HomeHeader,
    paRedirectLottie: () => RedirectArrow,
  },
});
