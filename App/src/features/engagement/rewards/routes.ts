import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

export const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [{ name: 'REWARDTERMS', title: 'Reward terms', when: 'always', getComponent: screen('RewardTerms') }];
