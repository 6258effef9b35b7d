import { ipAddress } from '@/core/platform/ipAddress';
import { kycRequest } from '@/features/shared/identity/requests';

/** Tells in which state the user lives, and from where he says so. */
export const saveUserState = async (verified_state: string) =>
  kycRequest('PUT', 'set_and_track_users_state', { verified_state, ip_address: await ipAddress() });
