/*
 * Exports an area without any operations or pages.
 */
import type { Area } from '../../server/area';

export const withdrawal: Area = {};
