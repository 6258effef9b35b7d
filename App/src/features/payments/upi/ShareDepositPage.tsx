import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, AppState, View } from 'react-native';
import { leaveWebPage } from '@/core/navigation/leaveWebPage';
import { goBack, navigatePop } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { WebPage } from '@/core/platform/WebPage';
import { authState } from '@/data/session/session';
import { signInState } from '@/data/session/signInState';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { useTheme } from '@/design-system/theme/useTheme';
import { shareDeposits } from './keptPayments';
import {
  openEnd,
  type ShareDepositEnd,
  type ShareDepositParams,
  useShareDepositEnd,
} from './shareDepositEnd';

interface PageParams extends ShareDepositParams {
  /** Title of the screen. Without it, the title of the web page is used. */
  title?: string;
  /** Address of the web page on which the user pays. */
  webURL?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    IE_DEPOSIT_WEBVIEW: PageParams;
  }
}

const LONGEST = 35;
const nameOf = (title: string) =>
  title.length > LONGEST ? `${title.slice(0, LONGEST)}...` : title || 'CashFree Payment';

/**
 * Shows the web page for paying in money for Indian shares. It closes once the backend knows how the payment has ended.
 */
export function ShareDepositPage({ route: { params = {} } }: ScreenProps<'IE_DEPOSIT_WEBVIEW'>) {
  const { title, webURL, deposit_id = '' } = params;
  const { screen, text } = useTheme();
  const [found, setFound] = useState('');
  const end = useShareDepositEnd(params);
  const lead = useEffectEvent((end: ShareDepositEnd) =>
    leaveWebPage(
      () => navigatePop(1 + (Number(end.extraPopCount) || 0)),
      () => openEnd(end.redirectionPage.toUpperCase(), end),
    ),
  );
  useEffect(() => {
    if (end) lead(end);
  }, [end]);
  useEffect(
    () => () => {
      // the app may also end or be locked while the user pays, and then they have not left by themselves
      const isLeft = AppState.currentState === 'active' && signInState(authState()) === 'signedIn';
      if (isLeft) shareDeposits.forget(deposit_id);
    },
    [deposit_id],
  );
  return (
    <View style={{ flex: 1, backgroundColor: screen.black01 }}>
      <PageHeader title={title || found} onBack={goBack} />
      <WebPage
        address={webURL}
        incognito
        onLoad={(page) => setFound(nameOf(page.title))}
        placeholder={
          <View style={{ flex: 1, justifyContent: 'center', backgroundColor: screen.black01 }}>
            <ActivityIndicator color={text.white} />
          </View>
        }
      />
    </View>
  );
}
