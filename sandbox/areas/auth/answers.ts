import type { Area } from '../../server/area';
import { onboarding } from './onboarding';
import { session } from './session';
import { stepUp } from './stepUp';

export const auth: readonly Area[] = [onboarding, session, stepUp];
