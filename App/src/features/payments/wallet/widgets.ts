// the list itself; the page `HistoryPage` shows it
export { TransactionList as transactionHistory } from './TransactionList';
// the tabs themselves; the page `WalletPage` shows them
export { WalletTabs as walletPage } from './WalletTabs';
