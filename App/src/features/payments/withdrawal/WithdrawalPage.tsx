import { useEffect, useState } from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { useFlow } from '@/core/navigation/flow';
import { goBack, navigatePop, replace } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useTicket } from '@/core/navigation/ticket';
import { box } from '@/core/nodes';
import type { AnyRecord } from '@/core/records';
import { WITHDRAWAL_LAYOUT } from '@/data/catalogue/payments';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { useWallet } from '@/features/shared/balances/useWallet';
import { useIdentityProgress } from '@/features/shared/user/useIdentityProgress';
import { runAction } from '@/sdui/kit/runAction';
import { usePageOwned } from '@/sdui/page/pageState';
import type { Patches } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { SuccessSheet } from './SuccessSheet';
import { newForm, onBottomSheetClose } from './withdrawal';

interface WithdrawalParams {
  /** The user comes from the identity check, whose page lies directly below this one. */
  routedFromDigio?: boolean;
  /** A withdrawal was just confirmed. */
  showSuccessBottomSheet?: boolean;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    WITHDRAW: WithdrawalParams & AnyRecord;
  }
}

const FLOW = 'withdrawal';
const request = { document: WITHDRAWAL_LAYOUT, variables: {} };
const body = {
  stickyHeaderIndex: 1,
  stickyFooterIndex: 1,
  isKeyboardAware: true,
  topPadding: 'xs',
} as const;
const names = Object.keys(newForm);

/** Empties the form when the page opens, and removes its entries when the page closes. */
function useForm() {
  useEffect(() => setEntries(newForm), []);
  usePageOwned(names);
}

/**
 * The way back for a user who came through the identity check or the declaration: it closes that page, too. Otherwise
 * nothing.
 */
function useOwnWayBack(isAfterCheck: boolean) {
  const isDeclared = useStore((_, entry) => entry('is_pmla_form_open') === true);
  if (isAfterCheck) return () => navigatePop(2);
  return isDeclared ? () => runAction('pmlaPop') : undefined;
}

function usePatches(back: () => unknown): Patches {
  const balance = useWallet();
  const form = useStore(({ withdraw }, entry) => ({
    accepted: withdraw.amount,
    isConfirming: entry('isVisible') === true && withdraw.withdraw_uuid !== '',
    pill: entry('activePill'),
    isWrong: !!entry('errorMessage'),
  }));
  const marked = (pill: LayoutNode) =>
    withAttributes(pill, { isActive: !!form.pill && pill.attributes?.label === form.pill });
  return {
    header: () => box({ children: <PageHeader title="Withdraw INR" onBack={back} /> }),
    currentBalanceCard: (card) =>
      balance === undefined
        ? card
        : withAttributes(card, {
            balance: formatCurrency(balance, { stripTrailingZeros: true }),
          }),
    button: (node) => (form.isWrong ? withAttributes(node, { disabled: true }) : node),
    gridContainer: (grid) => ({ ...grid, subComponents: grid.subComponents?.map(marked) }),
    bottomSheet: (sheet) =>
      withAttributes(sheet, { isVisible: form.isConfirming, onClose: onBottomSheetClose }),
    confirmBankDetails: (node) =>
      withAttributes(node, { text: `${form.accepted} would be withdrawn to the below bank account` }),
  };
}

/**
 * In place of the page after a withdrawal, once a reload has lost what it told. An empty form would look as if nothing
 * had been withdrawn.
 */
function ToWallet() {
  useEffect(() => replace('WALLET', { postWithdrawal: true }), []);
  return null;
}

function Withdrawal(params: WithdrawalParams) {
  useFlow(FLOW);
  useForm();
  // kept from the start, because after a withdrawal the route has other parameters
  const [isAfterCheck] = useState(params.routedFromDigio === true);
  const ownWay = useOwnWayBack(isAfterCheck);
  const page = useServerPage({ ...request, dependsOn: useIdentityProgress() });
  const patches = usePatches(ownWay ?? goBack);
  return (
    <>
      {ownWay && <BackGuard onBackHandler={ownWay} isForPage />}
      <PageView page={page} patches={patches} body={body} />
      <SuccessSheet flow={FLOW} events={page.answer.logServiceEvent} />
    </>
  );
}

/** Lets the user withdraw money from the wallet to their bank account. */
export function WithdrawalPage({ route: { params = {} } }: ScreenProps<'WITHDRAW'>) {
  const withdrawn = useTicket('withdrawn');
  return params.showSuccessBottomSheet && !withdrawn ? <ToWallet /> : <Withdrawal {...params} />;
}
