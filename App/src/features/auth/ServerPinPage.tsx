import { useEffect } from 'react';
import { isRecord } from '@/core/records';
import { LOGIN_PIN_LAYOUT } from '@/data/catalogue/auth';
import type { DashboardTabEntry } from '@/data/store/dashboard';
import { put } from '@/data/store/put';
import type { PinCalls } from '@/features/auth/requests';
import { usePinEntry } from '@/features/shared/stepUp/usePinEntry';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { PinOutline } from './outlines';

interface ServerPinPageProps {
  /** Which of the server's PIN pages. */
  type?: string;
  /** Called with the four digits, and with the requests that the page defines for sending them. */
  onPin: (pin: string, calls: PinCalls) => unknown;
}

/**
 * Asks for a PIN on a page of the server. Its answer also says where to send the PIN, and which tabs the app shows
 * afterwards.
 */
export function ServerPinPage({ type, onPin }: ServerPinPageProps) {
  const page = useServerPage({ document: LOGIN_PIN_LAYOUT, variables: { params: type ? { type } : null } });
  const { apiCallData, pageLayout } = page.answer;
  const calls = (isRecord(apiCallData) ? apiCallData : {}) as PinCalls;
  usePinEntry((pin) => onPin(pin, calls), !page.isLoading);

  const tabs = isRecord(pageLayout) ? pageLayout.dashboardConfig : undefined;
  useEffect(() => {
    if (Array.isArray(tabs)) put('dashboard', { dashboardConfig: tabs as DashboardTabEntry[] });
  }, [tabs]);
  return page.isLoading ? <PinOutline /> : <PageView page={page} isWhole />;
}
