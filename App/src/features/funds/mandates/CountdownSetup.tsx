import { type LayoutNode, withAttributes } from '@/core/layout';
import type { ScreenProps } from '@/core/navigation/routes';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { usePageOwned } from '@/sdui/page/pageState';
import type { Patches } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import { accountFor, type SetupParams, setupButton } from './setup';
import { SHEET, useBankPage } from './useBankPage';
import { useVisit } from './useVisit';

interface CountdownParams extends SetupParams {
  /** Seconds that a new mandate needs. */
  timeRemaining?: number;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN: CountdownParams;
  }
}

const owned = [SHEET];
const body = {
  stickyHeaderIndex: 1,
  stickyFooterIndex: 1,
  shimmerType: 'portfolio_transaction_history',
} as const;

const onlyFirst = (node: LayoutNode, change = (child: LayoutNode) => child): LayoutNode => ({
  ...node,
  subComponents: node.subComponents?.slice(0, 1).map(change),
});

/** Creates a mandate with the exchange, and leads to the page on which the user's bank asks for consent. */
export function CountdownSetup({ route: { params = {} } }: ScreenProps<'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN'>) {
  useVisit();
  usePageOwned(owned);
  const page = useServerPage({
    document: GET_LAYOUT,
    variables: { pageName: 'MFAutopaySetupScreen' },
    complete: (variables) => ({
      ...variables,
      params: { ...params, mandateRequestCardData: accountFor(params) },
    }),
    tenant: 'MUTUAL_FUNDS',
  });
  const { isOpen, seconds, press, close } = useBankPage({
    params,
    button: setupButton(page.layout?.nodes),
  });

  const patches: Patches = {
    setupAutopayButton_main: (button) => withAttributes(button, { actions: { onClick: { name: press } } }),
    setupAutopayBottomsheetContainer_main: (sheet) =>
      withAttributes(onlyFirst(sheet), { isVisible: isOpen, actions: { onClose: { name: close } } }),
    setupAutopayBottomsheetCardTimerCardContainer: (card) =>
      onlyFirst(card, (text) => withAttributes(text, { children: String(seconds) })),
    setupAutopayBottomsheetCancelBtn: (button) =>
      withAttributes(button, { actions: { onClick: { name: close } } }),
  };
  return <PageView page={page} patches={patches} body={body} />;
}
