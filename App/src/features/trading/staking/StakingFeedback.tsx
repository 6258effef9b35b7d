import { useEffect, useEffectEvent, useState } from 'react';
import type { ScreenProps } from '@/core/navigation/routes';
import { type AnyRecord, isRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { STAKING_FEEDBACK } from '@/data/catalogue/trading';
import { send } from '@/data/graphql/send';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { type About, OutcomePage, tellElsewhere } from '@/features/shared/outcome/OutcomePage';
import { placesToLook } from '@/features/shared/outcome/placesToLook';
import { leaveStaking, useStakingFlow } from './flow';

declare module '@/core/navigation/routes' {
  interface Routes {
    STAKING_FEEDBACK: AnyRecord;
  }
}

/** The request for each confirmed stake. It is sent once, however often the page is drawn. */
const stakes = new WeakMap<AnyRecord, Promise<unknown>>();

function stake(data: AnyRecord) {
  const known = stakes.get(data) ?? send(STAKING_FEEDBACK, { data });
  stakes.set(data, known);
  return known;
}

const about: About = {
  name: 'stake',
  nothing: 'Nothing is locked',
  place: placesToLook.stakes,
  leave: leaveStaking,
};

const changed = () => holdingsHaveChanged('CRYPTO');

/** Sends the stake that the user has confirmed, and shows the result. */
export function StakingFeedback({ route: { params } }: ScreenProps<'STAKING_FEEDBACK'>) {
  useStakingFlow();
  const [page, setPage] = useState<Promise<unknown>>();
  const begin = useEffectEvent(() => {
    logService({ name: 'Earn Feedback Screen Opened' });
    if (!isRecord(params)) return leaveStaking();
    const answer = stake(params);
    setPage(answer);
    tellElsewhere(answer, about);
    answer.then(changed, changed);
  });
  useEffect(() => begin(), []);
  return (
    <>
      <BackGuard onBackHandler={leaveStaking} />
      {page && <OutcomePage page={page} about={about} waiting="Locking your coins" isHeaded />}
    </>
  );
}
