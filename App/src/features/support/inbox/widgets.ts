export {
  // the list of messages draws these headings itself
  Card as notificationCardsHeader,
  Card as todayNotificationCardsHeader,
} from '@/design-system/basics/Card';
export { NotificationCard as notificationCard } from '@/design-system/cards/NotificationCard';
