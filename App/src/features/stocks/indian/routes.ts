/*
 * Declares the one route of Indian stocks, whose screen comes from a deferred import.
 */
import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [{ name: 'IE_HOME', title: 'Indian stocks', getComponent: screen('SharesHome') }];
