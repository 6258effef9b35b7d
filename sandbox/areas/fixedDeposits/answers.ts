/*
 * Gathers the three areas for fixed deposits in one list.
 */
import type { Area } from '../../server/area';
import { booking } from './booking';
import { details } from './details';
import { home } from './home';

export const fixedDeposits: readonly Area[] = [booking, details, home];
