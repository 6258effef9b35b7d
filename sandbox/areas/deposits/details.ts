/*
 * Also an empty area, so it answers no requests.
 */
import type { Area } from '../../server/area';

export const details: Area = {};
