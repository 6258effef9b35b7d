import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { withAttributes } from '@/core/layout';
import { cutAmount } from '@/core/money/decimal';
import { box } from '@/core/nodes';
import { readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { WALLET_LAYOUT } from '@/data/catalogue/payments';
import { store } from '@/data/store/store';
import { loadHoldingsOf, useFreshHoldings } from '@/features/shared/balances/holdings';
import { useUserPage } from '@/features/shared/user/useUserPage';
import { ScreenContext } from '@/sdui/core/nodeContext';
import type { Patches } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import type { Reason } from '@/sdui/page/useServerPage';
import { Fade } from './Fade';
import { moneyIn, type Purse, useSums } from './sums';
import { TotalsSheet } from './TotalsSheet';
import { useWalletChange } from './useWalletChange';

interface WalletProps {
  purse: Purse;
  /** The name of the wallet in queries. */
  asset: string;
}

const body = {
  horizontalPadding: 'sm',
  topPadding: 'xs',
  horizontalFooterPadding: '3b',
  shimmerType: 'portfolio',
} as const;
/** Lists on the page must not show cached answers, which may be older than the page. */
const place = { isFresh: true };

function useWalletPage({ purse, asset }: WalletProps) {
  const rupees = useSums('CRYPTO');
  const page = useUserPage({
    document: WALLET_LAYOUT,
    variables: {
      params: { transactionType: ['deposits', 'withdrawals'], quantity: 20, asset, version: 'v5' },
    },
    complete: ({ params }) => ({
      params: {
        ...(params as object),
        walletBalance: Number(cutAmount(rupees.free ?? 0, 2)),
        lockedBalance: Number(cutAmount(rupees.locked ?? 0, 2)),
        userInfo: store.getState().user.userInfo,
      },
    }),
  });

  const { route } = useContext(ScreenContext);
  const isFromProfile = readPath(route, 'eventDetails.component_name') === 'Profile Card';
  const hasCome = page.layout !== undefined;
  const arrived = useEffectEvent(() =>
    logRecord(page.answer.logServiceEvent, {
      inrBalance: rupees.free ?? 0,
      page: isFromProfile ? 'Profile' : 'Portfolio',
    }),
  );
  useEffect(() => {
    if (hasCome) arrived();
  }, [hasCome]);

  const refresh = async (reason: Reason) => {
    await Promise.all([loadHoldingsOf(purse), page.refresh(reason)]);
  };
  return { ...page, refresh };
}

/** One of the user's wallets: its balance and its transactions. */
export function Wallet(props: WalletProps) {
  const { purse } = props;
  useFreshHoldings(purse);
  const { free, locked, paidIn, paidOut } = useSums(purse);
  const page = useWalletPage(props);
  useWalletChange(free === undefined ? undefined : `${free} ${locked}`, () => page.refresh('changed'));

  // the buttons stay in view, however long the history above them is
  const hasButtons = page.layout?.nodes.at(-1)?.type === 'gridContainer';
  const [hasTotals, setTotals] = useState(false);
  const patches: Patches = {
    currentBalanceCard: (card) =>
      withAttributes(card, {
        // until the app knows the balance, the page shows the one that the server has sent with it
        ...(free !== undefined && { balance: moneyIn(purse, free), lockedBalance: moneyIn(purse, locked) }),
        actions: {
          onInfoClick: { name: () => setTotals(true) },
          onRefresh: { name: () => page.refresh('changed') },
        },
      }),
    gridContainer: (grid) => ({ ...box({}), subComponents: [box({ children: <Fade /> }), grid] }),
  };
  return (
    <>
      <PageView
        page={page}
        isPart
        body={{ ...body, stickyFooterIndex: hasButtons ? 1 : 0 }}
        place={place}
        patches={patches}
      />
      <TotalsSheet
        title={purse === 'USST' ? 'USD Details' : 'INR Details'}
        isOpen={hasTotals}
        onClose={() => setTotals(false)}
        paidIn={paidIn}
        paidOut={paidOut}
      />
    </>
  );
}
