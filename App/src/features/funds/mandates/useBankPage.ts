import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { leaveFlow } from '@/core/navigation/flow';
import { currentRoute } from '@/core/navigation/navigation';
import { useOnReturn } from '@/core/react/focus';
import { useCountdown } from '@/core/react/useCountdown';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { readPath } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { GET_MANDATE_LINK_READY_STATUS } from '@/data/catalogue/funds';
import { ask } from '@/data/graphql/ask';
import { entries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { tellEnd } from '@/sdui/kit/tellFailure';
import {
  authorise,
  type BankPage,
  bankPageIn,
  createMandate,
  isForOrder,
  logPress,
  openBankPage,
  type Setup,
} from './setup';
import { FLOW } from './useVisit';

export const SHEET = 'setupAutopayBottomsheet';

/**
 * Seconds that the exchange usually needs for a new mandate, and seconds until the next request if it has not named a
 * time.
 */
const USUAL = 60;
const SHORT = 4;

/**
 * How far the search for the bank's page is. Until there is a `page`, a countdown leads to the next look: it runs
 * `until` a time, or stands still with some seconds `left` while the sheet is closed.
 */
interface Search {
  page?: BankPage;
  until?: number;
  left?: number;
}
const lookIn = (seconds: number): Search => ({ until: Date.now() + seconds * 1000 });

const cannotBeDone = new Error('get link ready api failed with 400.');

/**
 * Finds the bank's page for the mandate of an order, which the exchange creates itself. Until the page is ready, the
 * answer says how many seconds to wait.
 */
async function findPage(): Promise<{ page?: BankPage; seconds?: number }> {
  const answer = await ask(GET_MANDATE_LINK_READY_STATUS);
  if (readPath(answer, 'failed')) throw cannotBeDone;
  const page = readPath(answer, 'data.link_ready') ? bankPageIn(answer) : undefined;
  return { page, seconds: Number(readPath(answer, 'data.time_remaining')) || SHORT };
}

/**
 * The exchange needs a while before the user's bank can ask for consent. Meanwhile a sheet counts down, and leads on by
 * itself at the end.
 */
export function useBankPage(setup: Setup) {
  const isOpen = useStore((_, entry) => entry(SHEET) === true);
  const [search, setSearch] = useState<Search>();
  /** The id of the mandate that the user has asked for here. The exchange creates the one of an order itself. */
  const created = useRef<Promise<number>>(undefined);
  const isOrdered = isForOrder(setup.params);

  const { key } = useRoute();
  const isInFront = () => currentRoute()?.key === key;
  const closeSheet = () => setEntries({ [SHEET]: false });

  const lead = (page: BankPage) => {
    closeSheet();
    // a user who comes back needs a new page of the bank
    created.current = undefined;
    setSearch(undefined);
    openBankPage(page, setup);
  };

  const { run: look } = useSingleFlight(async (isLast: boolean) => {
    const isAwaited = () => isInFront() && entries()[SHEET] === true;
    try {
      const { page, seconds = 0 } = created.current
        ? { page: await authorise(await created.current, setup) }
        : await findPage();
      if (!page && isLast) throw cannotBeDone;
      // a user who has closed the sheet, or left, does not want to go to the bank's page now
      if (page && isAwaited()) lead(page);
      else setSearch(page ? { page } : lookIn(seconds));
    } catch (error) {
      if (error === cannotBeDone && isInFront()) {
        leaveFlow(FLOW);
        tellEnd('error', 'Unable to process your autopay mandate. Please try again later.');
      } else if (isOrdered && isAwaited()) {
        tellEnd('error', 'Authorise mandate failed! Please try again.');
      }
      closeSheet();
      throw error;
    }
  });
  const open = useEffectEvent(() => {
    if (isOrdered) void look(false);
  });
  useEffect(() => open(), []);
  useOnReturn(() => isOpen && search?.page && lead(search.page));

  const running = useCountdown(search?.until ?? 0, () => {
    if (isOpen) void look(true);
  });
  const seconds = search?.left ?? running;
  useEffect(() => put('autoPayMandateTimer', { timeEllapsed: seconds }), [seconds]);

  const create = () => {
    created.current = createMandate(setup);
    created.current.catch((error: unknown) => {
      created.current = undefined;
      setSearch(undefined);
      closeSheet();
      handleError(error);
    });
    setSearch(lookIn(Number(setup.params.timeRemaining) || USUAL));
  };

  return {
    isOpen,
    seconds,
    press: () => {
      logPress(setup);
      if (search?.page) return lead(search.page);
      setEntries({ [SHEET]: true });
      if (!search) return isOrdered ? look(false) : create();
      if (search.left) return setSearch(lookIn(search.left));
      return search.until && Date.now() < search.until ? undefined : look(true);
    },
    close: () => {
      closeSheet();
      if (search?.until) setSearch({ left: seconds });
    },
  };
}
