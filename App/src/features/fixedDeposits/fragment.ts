import { areaOf } from '@/core/layout';
import { booking } from './booking/fragment';
import { details } from './details/fragment';
import { home } from './home/fragment';

export const fixedDeposits = areaOf('FIXED_DEPOSIT', [booking, details, home]);
