import { useEffect, useState } from 'react';
import { useFocused, useOnReturn } from '@/core/react/focus';
import { isRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { logService } from '@/core/telemetry/log';
import { STAKING_MANAGE, STAKING_ONBOARDING, STAKING_SELECTION } from '@/data/catalogue/trading';
import { useStore } from '@/data/store/useStore';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { PageView, ServerPage } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { AGREED, AgreementSheet, closeAgreement } from './AgreementSheet';
import { StakingHeader } from './StakingHeader';
import { useStakingData } from './stakingData';

const header = <StakingHeader />;

const introduction = { document: STAKING_ONBOARDING, variables: {}, isCached: true };

/** For a user whose coins have never earned, and who has yet to agree to the terms. */
function Introduction() {
  const page = useServerPage(introduction);
  const { bottomSheet_data: texts } = page.answer;
  const hasFooter = (page.layout?.nodes.length ?? 0) > 2;
  return (
    <>
      <PageView
        page={page}
        header={header}
        body={{ shimmerType: 'earn_onboarding', stickyFooterIndex: hasFooter ? 1 : 0 }}
      />
      <AgreementSheet texts={isRecord(texts) ? texts : {}} />
    </>
  );
}

const selection = { document: STAKING_SELECTION, variables: {} };

const Selection = () => (
  <ServerPage
    request={selection}
    header={<StakingHeader title="Select Coin" />}
    body={{ shimmerType: 'select_earn' }}
  />
);

/** The user's stakes, and more coins to stake. */
function Management({ percentage }: { percentage?: number }) {
  const page = useServerPage({ document: STAKING_MANAGE, variables: { percentage } });
  useOnReturn(() => page.refresh('changed'));
  return <PageView page={page} header={header} body={{ shimmerType: 'manage_earn' }} />;
}

/** The home of staking: the coins that the user has locked, or an invitation to the first stake. */
export function StakingHome() {
  useEffect(() => logService({ name: 'Earn Page Opened' }), []);
  const { data, hasFailed, retry } = useStakingData();
  const isFocused = useFocused();
  useEffect(() => {
    if (isFocused) closeAgreement();
  }, [isFocused]);

  const hasJustAgreed = useStore(({ user }) => user.stakingAgreement);
  const [hadAgreed] = useState(() => Storage.getItem<boolean>(AGREED) === true);
  if (data?.has_user_staked_coins) return <Management percentage={data.interest_up_to} />;
  if (data) return hasJustAgreed || hadAgreed ? <Selection /> : <Introduction />;
  return (
    <>
      {header}
      {hasFailed ? <LoadFailed onRetry={retry} /> : <ScreenBody shimmerType="earn_onboarding" isLoading />}
    </>
  );
}
