export {
  // what heads the messages of a day is drawn by the list of messages
  Card as notificationCardsHeader,
  Card as todayNotificationCardsHeader,
} from '@/design-system/basics/Card';
export { NotificationCard as notificationCard } from '@/design-system/cards/NotificationCard';
