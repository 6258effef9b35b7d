import { charts } from '@/charts/fragment';
import type { Actions, Hooks, Widgets } from '@/core/layout';
import { basics } from '@/design-system/basics/fragment';
import { cards } from '@/design-system/cards/fragment';
import { fields } from '@/design-system/fields/fragment';
import { financial } from '@/design-system/financial/fragment';
import { screens } from '@/design-system/screens/fragment';
import { sheets } from '@/design-system/sheets/fragment';
import { slides } from '@/design-system/slides/fragment';
import { tabs } from '@/design-system/tabs/fragment';
import { auth } from '@/features/auth/fragment';
import { engagement } from '@/features/engagement/fragment';
import { fixedDeposits } from '@/features/fixedDeposits/fragment';
import { funds } from '@/features/funds/fragment';
import { home } from '@/features/home/fragment';
import { kyc } from '@/features/kyc/fragment';
import { market } from '@/features/market/fragment';
import { payments } from '@/features/payments/fragment';
import { portfolio } from '@/features/portfolio/fragment';
import { shared } from '@/features/shared/fragment';
import { stocks } from '@/features/stocks/fragment';
import { support } from '@/features/support/fragment';
import { trading } from '@/features/trading/fragment';
import { actions } from '@/sdui/actions/fragment';
import { sduiFields } from '@/sdui/fields/fragment';
import { hooks } from '@/sdui/hooks/fragment';
import { install } from '@/sdui/kit/registries';
import { page } from '@/sdui/page/fragment';
import { widgets } from '@/sdui/widgets/fragment';
import { links } from './links/fragment';
import { routes } from './routes/routes';

const fragments = [
  actions,
  auth,
  basics,
  cards,
  charts,
  ...fixedDeposits,
  ...engagement,
  fields,
  financial,
  ...funds,
  home,
  hooks,
  ...kyc,
  links,
  market,
  page,
  ...payments,
  portfolio,
  { routes },
  screens,
  sduiFields,
  shared,
  sheets,
  slides,
  ...stocks,
  ...support,
  tabs,
  trading,
  widgets,
] as const;

export const installRegistries = () => install(fragments);

declare module '@/core/layout' {
  interface Registry {
    components: Widgets<typeof fragments>;
    actions: Actions<typeof fragments>;
    hooks: Hooks<typeof fragments>;
  }
}
