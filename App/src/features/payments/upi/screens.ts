export { ShareDepositPage } from './ShareDepositPage';
export { ShareWaitPage } from './ShareWaitPage';
export { StatusPage } from './StatusPage';
export { UpiPage } from './UpiPage';
export { WaitPage } from './WaitPage';
