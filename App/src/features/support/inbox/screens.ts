export { NotificationCenter } from './NotificationCenter';
export { NotificationPage } from './NotificationPage';
