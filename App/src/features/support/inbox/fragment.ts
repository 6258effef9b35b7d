import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { useNotificationDot, useNotificationIcon, usePictureOfTheme } from './hooks';
import { routes } from './routes';

export const inbox = fragment({
  routes,
  components: later(
    () => import('./widgets'),
    ['notificationCard', 'notificationCardsHeader', 'todayNotificationCardsHeader'],
  ),
  hooks: {
    mascot_icon_with_dot_main: useNotificationDot,
    notification_icon_main: useNotificationIcon,
    notification_image_main: usePictureOfTheme,
  },
});
