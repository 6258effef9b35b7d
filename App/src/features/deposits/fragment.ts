import { booking } from './booking/fragment';
import { details } from './details/fragment';
import { home } from './home/fragment';

export const deposits = [booking, details, home] as const;
