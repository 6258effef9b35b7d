import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'PROFILE', title: 'Profile', getComponent: screen('Profile') },
  { name: 'SETTINGS', title: 'Settings', getComponent: screen('Settings') },
  { name: 'ABOUT', title: 'About', getComponent: screen('About') },
];
