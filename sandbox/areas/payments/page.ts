/*
 * Exports an empty area, with no operations or pages.
 */
import type { Area } from '../../server/area';

export const page: Area = {};
