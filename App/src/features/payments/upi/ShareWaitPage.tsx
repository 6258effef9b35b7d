import { useEffect, useEffectEvent, useState } from 'react';
import { parseAmount } from '@/core/money/parse';
import { goBack, navigatePop, push } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useOnReturn, useSeen } from '@/core/react/focus';
import { IE_PAYMENT_LOADING } from '@/data/catalogue/payments';
import { removeEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { ServerPage } from '@/sdui/page/ServerPage';
import {
  openEnd,
  type ShareDepositEnd,
  type ShareDepositParams,
  useShareDepositEnd,
} from './shareDepositEnd';
import { PAYMENT_STARTED } from './shareDepositStart';

interface WaitParams extends ShareDepositParams {
  waitTimeSeconds?: number | string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    IE_PAYMENT_LOADING_SCREEN: WaitParams;
  }
}

/** The seconds for which the user has seen the screen. They start at 0 again when `start` changes. */
function useWaited(start: unknown): number {
  const [waited, setWaited] = useState({ start, seconds: 0 });
  const isSeen = useSeen();
  useEffect(() => {
    if (!isSeen) return undefined;
    const timer = setInterval(
      () => setWaited((last) => ({ start, seconds: last.start === start ? last.seconds + 1 : 1 })),
      1000,
    );
    return () => clearInterval(timer);
  }, [isSeen, start]);
  return waited.start === start ? waited.seconds : 0;
}

const request = { document: IE_PAYMENT_LOADING, variables: { params: {} }, isCached: true };
const body = { shimmerType: 'crypto_home' } as const;

/**
 * Waits until the backend knows how a payment for Indian shares has ended. After `waitTimeSeconds` it shows the payment
 * as pending.
 */
export function ShareWaitPage({ route: { params = {} } }: ScreenProps<'IE_PAYMENT_LOADING_SCREEN'>) {
  const { upi_app } = params;
  const longest = parseAmount(params.waitTimeSeconds) || 15;
  const started = useStore((_, entry) => entry(PAYMENT_STARTED)) || undefined;
  const end = useShareDepositEnd(params, Boolean(started));
  const waited = useWaited(started);

  const loadingProgress = started && waited ? Math.min(100, (waited * 100) / longest) : 1;
  useEffect(() => put('localState', { loadingProgress }), [loadingProgress]);
  useEffect(() => () => removeEntries([PAYMENT_STARTED]), []);

  const isOverdue = !end && waited >= longest;
  const lead = useEffectEvent((end: ShareDepositEnd | undefined) => {
    navigatePop(end ? (parseAmount(end.extraPopCount) ?? 1) : 2);
    if (end) openEnd(end.redirectionPage, end);
    else push('DYNAMIC', { page: 'IE_DEPOSIT_FEEDBACK', params: { type: 'pending', upi_app } });
  });
  useEffect(() => {
    if (end || isOverdue) lead(end);
  }, [end, isOverdue]);
  // when the user comes back here after the end, there is nothing left to wait for
  useOnReturn(() => end && goBack());
  return <ServerPage request={request} body={body} />;
}
