/*
 * An area without any entries, so it adds nothing to the list that holds it.
 */
import type { Area } from '../../server/area';

export const payment: Area = {};
