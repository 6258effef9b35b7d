import type { ScreenProps } from '@/core/navigation/routes';
import { box } from '@/core/nodes';
import type { AnyRecord } from '@/core/records';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { useStore } from '@/data/store/useStore';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { HistoryTabs } from './HistoryTabs';

interface HistoryParams {
  /** The asset class that is open at first: "USST" for dollars. */
  asset?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    TRANSACTION_HISTORY: HistoryParams & AnyRecord;
  }
}

/** The page with all transactions. */
export function HistoryPage({ route: { params } }: ScreenProps<'TRANSACTION_HISTORY'>) {
  const open = useStore(({ authReducer: { authState } }) => ({
    isUSStockEnabled: authState.isUSStockEnabled,
    isMutualFundsEnabled: authState.isMutualFundsEnabled,
  }));
  const page = useServerPage({
    document: GET_LAYOUT,
    variables: { pageName: 'TransactionHistory', params: open },
    tenant: 'SUPER_APP',
    isCached: true,
  });
  return (
    <PageView
      page={page}
      isWhole
      body={{ shimmerType: 'orderHistory' }}
      patches={{
        tabContainer: ({ attributes }) =>
          box({
            flex: 1,
            children: <HistoryTabs routes={attributes?.routes} asset={params?.asset} page={page} />,
          }),
      }}
    />
  );
}
