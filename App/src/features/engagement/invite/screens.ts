export { InviteContact } from './InviteContact';
