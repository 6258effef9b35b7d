/*
 * Gathers the areas for deposits into one list.
 */
import type { Area } from '../../server/area';
import { booking } from './booking';
import { details } from './details';
import { home } from './home';

export const deposits: readonly Area[] = [booking, details, home];
