export { TransactionList as transactionHistory } from './TransactionList';
export { WalletTabs as walletPage } from './WalletTabs';
