// the list of the wallet's payments
export { TransactionList as transactionHistory } from './TransactionList';
// one tab for each currency
export { WalletTabs as walletPage } from './WalletTabs';
