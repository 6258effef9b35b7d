import { useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import type { ScreenProps } from '@/core/navigation/routes';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { GET_MANDATE_LAYOUT } from '@/data/catalogue/funds';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { usePageOwned } from '@/sdui/page/pageState';
import type { Patches } from '@/sdui/page/patchNodes';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';
import {
  accountFor,
  authorise,
  createMandate,
  logPress,
  openBankPage,
  type SetupParams,
  setupButton,
} from './setup';
import { useVisit } from './useVisit';

declare module '@/core/navigation/routes' {
  interface Routes {
    MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN_V2: SetupParams;
  }
}

// the page's button sets the first entry, and its back arrow the second one
const RUNNING = 'mfMandateButtonLoading';
const LEAVING = 'setupAutopayConfirmExitBottomsheet';
const owned = [RUNNING, LEAVING];

const begin = () => setEntries({ [RUNNING]: true, [LEAVING]: false });
const askToStay = () => setEntries({ [LEAVING]: true });

/** The two buttons of the question whether to leave. The second one stays on the page and sets up the mandate. */
const goOn = (row: LayoutNode): LayoutNode => ({
  ...row,
  subComponents: row.subComponents?.map((button, i) =>
    i === 1
      ? withAttributes(button, { actions: { ...button.attributes?.actions, onClick: { name: begin } } })
      : button,
  ),
});

const body = {
  stickyHeaderIndex: 1,
  stickyFooterIndex: 2,
  shimmerType: 'portfolio_transaction_history',
} as const;

/** Creates a mandate with the registrar of the funds, and leads to the page on which the user's bank asks for consent. */
export function DirectSetup({ route: { params = {} } }: ScreenProps<'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN_V2'>) {
  useVisit();
  usePageOwned(owned);
  const page = useServerPage({
    document: GET_MANDATE_LAYOUT,
    variables: { pageName: 'MFAutopaySetupScreen' },
    complete: (variables) => ({
      ...variables,
      params: { ...params, mandateRequestCardData: accountFor(params), version: 'v3' },
    }),
  });
  const setup = { params, button: setupButton(page.layout?.nodes) };

  // kept until the bank's page opens, so that another try does not create a second mandate
  const created = useRef<number>(undefined);
  const { run } = useSingleFlight(async () => {
    const screen = thisScreen();
    logPress(setup);
    try {
      created.current ??= await createMandate(setup);
      if (!screen.isInFront()) return;
      const bankPage = await authorise(created.current, setup);
      if (!screen.isInFront()) return;
      created.current = undefined;
      openBankPage(bankPage, setup);
    } finally {
      setEntries({ [RUNNING]: false });
    }
  });
  const { isRunning, isLeaving } = useStore((_, entry) => ({
    isRunning: entry(RUNNING) === true,
    isLeaving: entry(LEAVING) === true,
  }));
  const start = useEffectEvent(() => void run());
  useEffect(() => {
    if (isRunning) start();
  }, [isRunning]);

  const patches: Patches = {
    setupAutopayConfirmExitBottomsheet_main: (sheet) => withAttributes(sheet, { isVisible: isLeaving }),
    ctaRow_main: goOn,
  };
  return (
    <>
      {page.layout && <BackGuard onBackHandler={askToStay} />}
      <PageView page={page} patches={patches} body={body} />
    </>
  );
}
