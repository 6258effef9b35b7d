import { ipAddress } from '@/core/platform/ipAddress';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { clientApi } from '@/data/rest/requests';
import { asUser } from '@/data/rest/tokenHeaders';

/** Tells in which state the user lives, and from where he says so. */
export const saveUserState = async (verified_state: string) =>
  fetchResponse({
    url: clientApi('v1/kyc/set_and_track_users_state'),
    method: 'PUT',
    headers: asUser,
    data: { verified_state, ip_address: await ipAddress() },
  });
