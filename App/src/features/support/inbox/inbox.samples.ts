import { node, text } from '@/core/nodes';
import { named, press, type Samples } from '@/design-system/frame/samples';

const message = { title: 'Your reports are ready', message: 'Everything you need for your tax return.' };

export const samples: Samples = {
  title: 'Notifications',
  about: 'A message, and what heads those of a day.',
  nodes: [
    named(
      'Today',
      node('todayNotificationCardsHeader', {}, text('Today')),
      node('notificationCard', { ...message, date: '3 hours ago', actions: press }),
    ),
    named(
      'Earlier',
      node('notificationCardsHeader', {}, text('Dec 31, 2025')),
      node('notificationCard', { ...message, date: 'Dec 31, 2025', isRead: true }),
    ),
  ],
};
