import { perAccount } from './accounts';

export interface Order {
  /** By which its receipt is found again. */
  id: string;
  kind: 'COINS' | 'FUNDS' | 'MONEY';
  title: string;
  amount: string;
  /** What came of it, or is still to come. */
  words: string;
  isOpen?: true;
}

const RETURNING: readonly Order[] = [
  { id: 'c1', kind: 'COINS', title: 'Solana', amount: '₹12,000', words: 'Waits for its price', isOpen: true },
  { id: 'c2', kind: 'COINS', title: 'Bitcoin', amount: '₹49,800', words: '0.01 BTC bought' },
  { id: 'c3', kind: 'COINS', title: 'Dogecoin', amount: '₹14,700', words: '1,500 DOGE bought' },
  {
    id: 'f1',
    kind: 'FUNDS',
    title: 'Nifty 50 index fund',
    amount: '₹5,000',
    words: 'Units come tomorrow',
    isOpen: true,
  },
  { id: 'f2', kind: 'FUNDS', title: 'Gold fund', amount: '₹12,400', words: '210.5 units sold' },
];

/** What each user has ordered, the newest first. */
export const ordersOf = perAccount<Order[]>(({ isVerified }) => (isVerified ? [...RETURNING] : []));
