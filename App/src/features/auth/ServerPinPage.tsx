import { useEffect } from 'react';
import { isRecord, own } from '@/core/records';
import { LOGIN_PIN_LAYOUT } from '@/data/catalogue/auth';
import type { ApiCallData } from '@/data/rest/envelope';
import { type DashboardTabEntry, setDashboardConfig } from '@/data/store/dashboard';
import { store } from '@/data/store/store';
import { usePinEntry } from '@/features/shared/stepUp/usePinEntry';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { PinOutline } from './outlines';

interface ServerPinPageProps {
  /** Which of the server's PIN pages. */
  type?: string;
  /** Gets the four digits, and the request of that name which the page brings. */
  onPin: (pin: string, call: ApiCallData | undefined) => unknown;
  call?: string;
}

/** Asks for a PIN on a page of the server, which also tells where the PIN goes, and the tabs that follow. */
export function ServerPinPage({ type, call, onPin }: ServerPinPageProps) {
  const page = useServerPage({ document: LOGIN_PIN_LAYOUT, variables: { params: type ? { type } : null } });
  const { apiCallData, pageLayout } = page.answer;
  const calls = isRecord(apiCallData) ? apiCallData : {};
  usePinEntry((pin) => onPin(pin, own(calls, call) as ApiCallData | undefined));

  const tabs = isRecord(pageLayout) ? pageLayout.dashboardConfig : undefined;
  useEffect(() => {
    if (Array.isArray(tabs)) store.dispatch(setDashboardConfig(tabs as DashboardTabEntry[]));
  }, [tabs]);
  return page.isLoading ? <PinOutline /> : <PageView page={page} isWhole />;
}
