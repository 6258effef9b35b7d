import type { Area } from '../../server/area';

export const stories: Area = {};
