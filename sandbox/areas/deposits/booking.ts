/*
 * An empty area, which adds no answers of its own.
 */
import type { Area } from '../../server/area';

export const booking: Area = {};
