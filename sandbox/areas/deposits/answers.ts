import type { Area } from '../../server/area';
import { booking } from './booking';
import { details } from './details';

export const deposits: readonly Area[] = [booking, details];
