import { fetchResponse } from '@/data/rest/fetchResponse';
import { clientApi } from '@/data/rest/requests';
import { asUser } from '@/data/rest/tokenHeaders';

/** Reminds a friend whom the user has invited. */
export const onNudgeClick = (reward_uuid: string) =>
  fetchResponse({
    url: clientApi('v1/nudge-user'),
    method: 'POST',
    headers: asUser,
    data: { reward_uuid },
  });
