import { forThisUser } from '@/data/graphql/ask';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { clientApi } from '@/data/rest/requests';
import { asUser } from '@/data/rest/tokenHeaders';

/** Reminds a friend whom the user has invited. Rejects only when they have signed out meanwhile. */
export const onNudgeClick = (reward_uuid: string) =>
  forThisUser()(
    fetchResponse({
      url: clientApi('v1/nudge-user'),
      method: 'POST',
      headers: asUser,
      data: { reward_uuid },
    }),
  );
