import { isSuccess } from '@/data/rest/envelope';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { clientApi } from '@/data/rest/requests';
import { asUser } from '@/data/rest/tokenHeaders';

/** Turns the alerts for the watchlist off when they are on, and on when they are off; true when that worked. */
export const toggleWatchListPNAlert = async (isActive: boolean): Promise<boolean> =>
  isSuccess(
    await fetchResponse({
      url: clientApi('v1/enable-disable-watchlist'),
      method: 'POST',
      headers: asUser,
      data: { action: isActive ? 'disable' : 'enable' },
    }),
  );
