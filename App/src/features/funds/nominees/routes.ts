import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'MF_NOMINEE_ADD', title: 'Add a nominee', getComponent: screen('AddNominee') },
  { name: 'MF_NOMINEE_SCREEN', title: 'Nominees', getComponent: screen('NomineeList') },
];
