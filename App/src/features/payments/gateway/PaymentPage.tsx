import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { goBack, navigatePop } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { isWebAddress } from '@/core/platform/addresses';
import { attribute } from '@/core/platform/pageText';
import { type PageHandle, WebPage } from '@/core/platform/WebPage';
import { GET_WEB_VIEW_PAYMENT_LAYOUT } from '@/data/catalogue/payments';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { showErrorToast } from '@/design-system/sheets/messages';
import { themes } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { useServerPage } from '@/sdui/page/useServerPage';
import type { PaymentParams } from './endings';
import { usePaymentEnd } from './usePaymentEnd';

declare module '@/core/navigation/routes' {
  interface Routes {
    GENERIC_PAYMENT_GATEWAY: PaymentParams;
    generic_payment_gateway: PaymentParams;
    PG: PaymentParams;
  }
}

/**
 * Whether an address belongs to a payment app, or is a web address that contains one. Such addresses open outside this
 * app.
 */
const isForApp = (address: string) => /(upi|gpay|paytmmp|phonepe):\/\//i.test(address);

/** A document with a form that sends itself at once, to open the payment page by POST. */
const formFor = (address: string, msg: unknown) => `<!doctype html>
<form name="frm" method="post" action=${attribute(address)}>
<input type="hidden" name="msg" value=${attribute(msg)}></form>
<script>document.frm.submit()</script>`;

/** The backend's script is the body of a function: it may end early by "return". */
const called = (script: string | undefined) => script && `(function () {\n${script}\n})()`;

const Loading = ({ theme }: { theme: 'dark' | 'light' }) => (
  <View style={{ flex: 1, gap: 4, padding: 16, backgroundColor: themes[theme].screen.black01 }}>
    {[1, 2, 3, 4, 5, 6].map((line) => (
      <Shimmer key={line} theme={theme} style={{ height: 80, borderRadius: 12 }} />
    ))}
  </View>
);

/** The header of the page. The backend describes it for funds only. */
function Header({ forFD, popStackCount = 2, onBack }: PaymentParams & { onBack: () => void }) {
  const { layout } = useServerPage({
    document: GET_WEB_VIEW_PAYMENT_LAYOUT,
    variables: { params: { popStackCount } },
    isCached: true,
    skip: forFD,
  });
  return layout ? <LayoutNodes nodes={layout.nodes} /> : <PageHeader title="Payment" onBack={onBack} />;
}

function Payment(params: PaymentParams) {
  const { paymentURL = '', msg, forFD, gatewayTheme = 'light' } = params;
  const { cacheEnabled = true, cacheMode = 'LOAD_DEFAULT', incognito = false } = params;
  const { watch, leave, isOver } = usePaymentEnd(params);
  const page = useRef<PageHandle>(null);
  const open = useEffectEvent(() => {
    if (params.reload) page.current?.reload();
    if (params.clearCache) page.current?.clearCache();
  });
  useEffect(() => open(), []);
  const source = forFD
    ? // the form must not be sent twice
      { html: formFor(paymentURL, msg), onFail: leave, onEnded: leave }
    : { address: paymentURL };
  return (
    <>
      {!isOver && <BackGuard onBackHandler={leave} isForPage />}
      <Header {...params} onBack={leave} />
      <WebPage
        ref={page}
        {...source}
        script={called(params.injectedJavaScript)}
        leaves={isForApp}
        onNavigate={({ url }) => watch(url)}
        placeholder={<Loading theme={gatewayTheme} />}
        {...{ cacheEnabled, cacheMode, incognito }}
      />
    </>
  );
}

const PAUSE = 1000;

/** Shown when the backend has sent no valid address to pay at. It closes by itself. */
function NoPayment({ popStackCount = 2 }: PaymentParams) {
  const close = useEffectEvent(() => {
    navigatePop(popStackCount);
    showErrorToast({ type: 'error' });
  });
  useEffect(() => {
    const timer = setTimeout(() => close(), PAUSE);
    return () => clearTimeout(timer);
  }, []);
  return <PageHeader title="Payment" onBack={goBack} />;
}

/** Shows the web page of a payment provider, on which the user pays or agrees to later payments. */
export function PaymentPage({
  route: { params = {} },
}: ScreenProps<'GENERIC_PAYMENT_GATEWAY' | 'generic_payment_gateway' | 'PG'>) {
  const { screen } = useTheme();
  return (
    <View style={{ flex: 1, backgroundColor: screen.black01 }}>
      {isWebAddress(params.paymentURL) ? (
        <Payment key={params.paymentURL} {...params} />
      ) : (
        <NoPayment {...params} />
      )}
    </View>
  );
}
