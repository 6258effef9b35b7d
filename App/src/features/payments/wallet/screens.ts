export { HistoryPage } from './HistoryPage';
export { WalletPage } from './WalletPage';
