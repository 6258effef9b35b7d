import { useOnReturn } from '@/core/react/focus';
import { useAnswer } from '@/core/react/useAnswer';
import { isRecord } from '@/core/records';
import { GET_STAKING_DATA } from '@/data/catalogue/trading';
import { ask } from '@/data/graphql/ask';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';

async function load() {
  const answer = await ask(GET_STAKING_DATA);
  if (!isRecord(answer)) throw new Error('the backend does not tell what the coins earn');
  put('user', { stakingData: answer });
}

/** What the user's coins earn, or could. Nothing until that is known. */
export function useStakingData() {
  const data = useStore(({ user }) => user.stakingData);
  const { hasFailed, retry } = useAnswer('staking', load, { repeats: true });
  useOnReturn(retry);
  return { data, hasFailed, retry };
}
