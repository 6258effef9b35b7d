import { ipAddress } from '@/core/platform/ipAddress';
import { kycRequest } from '@/features/shared/identity/requests';

/** Saves in which state of India the user lives, with the IP address from which they said so. */
export const saveUserState = async (verified_state: string) =>
  kycRequest('PUT', 'set_and_track_users_state', { verified_state, ip_address: await ipAddress() });
