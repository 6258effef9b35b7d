/*
 * Gathers the fragments of the design system, the features and the engine in one list, which
 * serves twice. At run time installRegistries hands it to install. At compile time its type fills
 * the Registry interface with the known component, action and hook names.
 */
import type { ActionNames, ComponentKeys, HookNames } from '@/core/layout';
import { containers } from '@/design-system/containers/fragment';
import { financial } from '@/design-system/financial/fragment';
import { foundation } from '@/design-system/foundation/fragment';
import { inputs } from '@/design-system/inputs/fragment';
import { auth } from '@/features/auth/fragment';
import { home } from '@/features/home/fragment';
import { payments } from '@/features/payments/fragment';
import { portfolio } from '@/features/portfolio/fragment';
import { actions } from '@/sdui/actions/fragment';
import { money } from '@/sdui/actions/money/fragment';
import { install } from '@/sdui/core/registries';
import { expressions } from '@/sdui/expressions/fragment';
import { hooks } from '@/sdui/hooks/fragment';
import { engineWidgets } from '@/sdui/widgets/fragment';
import { links } from './links/fragment';

/**
 * Without as const the tuple would widen to an array of a union, and the types below could not
 * tell its entries apart.
 */
const fragments = [
  actions,
  auth,
  containers,
  engineWidgets,
  expressions,
  financial,
  foundation,
  home,
  hooks,
  inputs,
  links,
  money,
  payments,
  portfolio,
] as const;

/**
 * Importing the module installs nothing. The gallery test, for one, calls this before it renders.
 */
export const installRegistries = () => install(fragments);

/**
 * Merges into the interface of the layout module. It adds types and leaves no code at run time.
 */
declare module '@/core/layout' {
  interface Registry {
    components: ComponentKeys<typeof fragments>;
    actions: ActionNames<typeof fragments>;
    hooks: HookNames<typeof fragments>;
  }
}
