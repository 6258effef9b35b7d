import { useEffect, useEffectEvent } from 'react';
import { goBack, popStackAndNavigate, replace } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useFocused, useOnReturn } from '@/core/react/focus';
import { useAnswer } from '@/core/react/useAnswer';
import { GET_MANDATE_LAYOUT } from '@/data/catalogue/funds';
import { useStore } from '@/data/store/useStore';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { hasMandate, loadMandates, setupRoute } from './mandates';
import type { SetupParams } from './setup';
import { useVisit } from './useVisit';

declare module '@/core/navigation/routes' {
  interface Routes {
    MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN: SetupParams;
  }
}

const body = { stickyHeaderIndex: 1 };

/** The mandate by which the user's bank pays their plans. Users without one are led to the page that sets it up. */
export function ProfileMandates({
  route: { params = {} },
}: ScreenProps<'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN'>) {
  useVisit();
  const { isCurrent, hasFailed, retry } = useAnswer('mandates', loadMandates, { repeats: true });
  const next = useStore(({ user }) => {
    if (!isCurrent) return undefined;
    if (!user.bankMandateList.length) return 'profile';
    return hasMandate(user.bankMandateList) ? 'page' : 'setup';
  });
  const lead = useEffectEvent(() => {
    if (next === 'setup')
      replace(setupRoute(), { calledFrom: 'MUTUAL_FUNDS_PROFILE_MANDATE_SCREEN', ...params });
    if (next === 'profile') {
      showNotificationToast('error', 'Bank details not added.');
      popStackAndNavigate(1, 'PROFILE');
    }
  });
  const isFocused = useFocused();
  useEffect(() => {
    if (isFocused && next) lead();
  }, [isFocused, next]);

  const page = useServerPage({
    document: GET_MANDATE_LAYOUT,
    variables: { pageName: 'MFProfileMandateScreen' },
    skip: next !== 'page',
  });
  // the user may have set up another one meanwhile
  useOnReturn(() => page.layout && page.refresh('changed'));
  return hasFailed ? <LoadFailed onRetry={retry} onBack={goBack} /> : <PageView page={page} body={body} />;
}
