/*
 * Joins the two areas of this folder into one read-only list.
 */
import type { Area } from '../../server/area';
import { identity } from './identity';
import { payment } from './payment';

export const outside: readonly Area[] = [identity, payment];
