import { booking } from './booking/fragment';
import { details } from './details/fragment';
import { home } from './home/fragment';

export const fixedDeposits = [booking, details, home] as const;
