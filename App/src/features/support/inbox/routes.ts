import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'NOTIFICATION', title: 'Notification settings', getComponent: screen('NotificationPage') },
  { name: 'NOTIFICATION_CENTER', title: 'Notifications', getComponent: screen('NotificationCenter') },
];
