import { useEffect, useEffectEvent } from 'react';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useFocused } from '@/core/react/focus';
import { readPath } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { TRADE_INPUT_LAYOUT, TRADE_LAYOUT } from '@/data/catalogue/trading';
import { showErrorToast } from '@/design-system/sheets/messages';
import { useWallet } from '@/features/shared/balances/useWallet';
import { TradeStart } from '@/features/trading/flow';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { orderTenant, outline } from './pages';

export interface TradeParams {
  /** The page. The order pad for a coin has a query of its own. */
  pageQuery?: string;
  assetCoinSymbol?: string;
  /** Pages for stocks send `assetCoinSymbol` under this name. */
  symbol?: string;
  mode?: string;
  orderType?: string;
  selectedOrderType?: string;
  maxValue?: number;
  minValue?: number;
  icon?: string;
  redeemable_amount?: string | number;
  riskProfileMutualFunds?: string;
  fromMFPortfolioDetails?: boolean;
  event_properties?: unknown;
  // the order pad reads further parameters itself, such as those of a stake
  readonly [more: string]: unknown;
}
declare module '@/core/navigation/routes' {
  interface Routes {
    TRADE: TradeParams;
  }
}

const PAD = 'TradeInput';
const FUND = 'MutualFundTradeInputV2';

const variablesOf = (params: TradeParams, availableAmount?: number) => ({
  pageName: params.pageQuery ?? '',
  symbol: params.assetCoinSymbol ?? params.symbol ?? 'btc',
  mode: params.mode ?? 'buy',
  selectedOrderType: params.selectedOrderType ?? '',
  orderType: params.orderType ?? '',
  maxValue: params.maxValue,
  minValue: params.minValue,
  icon: params.icon ?? '',
  availableAmount,
  redeemableAmount: String(params.redeemable_amount ?? 0),
  params: {
    riskProfileMutualFunds: params.riskProfileMutualFunds ?? '',
    mfVersion: 'v2',
    fromMFPortfolioDetails: params.fromMFPortfolioDetails ?? false,
  },
});

/** The page on which an amount is entered, for a coin or for a fund. */
export function Trade({ route }: ScreenProps<'TRADE'>) {
  const params = route.params ?? {};
  const { pageQuery } = params;
  const tenant = orderTenant(pageQuery);
  const opened = useEffectEvent(() =>
    logService({
      name: 'Trade Page Loaded Successfully',
      tenant: tenant === 'CRYPTO' ? undefined : tenant,
      allProperties: {
        assetClass: readPath(params.event_properties, 'assetClass.value'),
        assetSymbol: params.assetCoinSymbol ?? params.symbol,
        tradeType: pageQuery === FUND ? params.orderType : params.mode,
      },
    }),
  );
  useEffect(() => opened(), []);

  const free = useWallet();
  const page = useServerPage({
    document: pageQuery === PAD ? TRADE_INPUT_LAYOUT : TRADE_LAYOUT,
    // the page for a fund does not depend on the balance: it would only load again with each change, and lose what the
    // user has typed
    variables: variablesOf(params, pageQuery === FUND ? undefined : free),
    tenant,
  });
  const isRefused = useFocused() && page.isEmpty && (pageQuery === PAD || pageQuery === FUND);
  useEffect(() => {
    if (!isRefused) return;
    goBack();
    showErrorToast({ type: 'error' });
  }, [isRefused]);
  return (
    <>
      <TradeStart />
      <PageView page={page} isWhole body={outline} />
    </>
  );
}
