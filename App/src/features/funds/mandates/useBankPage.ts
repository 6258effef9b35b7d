import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { leaveFlow } from '@/core/navigation/flow';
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
import { thisScreen } from '@/sdui/kit/thisScreen';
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

/** The countdown. It runs `until` a time, or is paused with some seconds `left` while the sheet is closed. */
type Wait = { until: number; left?: undefined } | { until?: undefined; left: number };
const waitFor = (seconds: number): Wait => ({ until: Date.now() + seconds * 1000 });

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
  const [wait, setWait] = useState<Wait>();
  const created = useRef<Promise<number>>(undefined);
  const ready = useRef<BankPage>(undefined);
  const isOrdered = isForOrder(setup.params);

  const begin = () => {
    created.current = undefined;
    ready.current = undefined;
    setWait(undefined);
    setEntries({ [SHEET]: false });
  };
  const lead = (page: BankPage) => {
    // a user who comes back needs a new page of the bank
    begin();
    openBankPage(page, setup);
  };

  const { run: seek } = useSingleFlight(async (isLast: boolean) => {
    const screen = thisScreen();
    const isAwaited = () => screen.isInFront() && entries()[SHEET] === true;
    try {
      const { page, seconds = 0 } = created.current
        ? { page: await authorise(await created.current, setup) }
        : await findPage();
      if (!page && isLast) throw cannotBeDone;
      // a user who has closed the sheet does not want to go to the bank's page now
      if (page && isAwaited()) return lead(page);
      ready.current = page;
      setWait(waitFor(seconds));
    } catch (error) {
      if (error === cannotBeDone && screen.isInFront()) {
        leaveFlow(FLOW);
        tellEnd('error', 'Unable to process your autopay mandate. Please try again later.');
      } else if (isOrdered && isAwaited()) {
        tellEnd('error', 'Authorise mandate failed! Please try again.');
      }
      setEntries({ [SHEET]: false });
      throw error;
    }
  });
  const open = useEffectEvent(() => {
    if (isOrdered) void seek(false);
  });
  useEffect(() => open(), []);

  const running = useCountdown(wait?.until ?? 0, () => {
    if (isOpen) void seek(true);
  });
  const seconds = wait?.left ?? running;
  useEffect(() => put('autoPayMandateTimer', { timeEllapsed: seconds }), [seconds]);

  const create = () => {
    created.current = createMandate(setup);
    created.current.catch((error: unknown) => {
      begin();
      handleError(error);
    });
    setWait(waitFor(Number(setup.params.timeRemaining) || USUAL));
  };

  return {
    isOpen,
    seconds,
    press: () => {
      logPress(setup);
      if (ready.current) return lead(ready.current);
      setEntries({ [SHEET]: true });
      if (!wait) return isOrdered ? seek(false) : create();
      if (wait.left) return setWait(waitFor(wait.left));
      return wait.until && Date.now() < wait.until ? undefined : seek(true);
    },
    close: () => {
      setEntries({ [SHEET]: false });
      if (wait) setWait({ left: seconds });
    },
  };
}
