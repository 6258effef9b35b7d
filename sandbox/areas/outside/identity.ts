/*
 * An area that answers nothing: it has no routes, operations or pages.
 */
import type { Area } from '../../server/area';

export const identity: Area = {};
