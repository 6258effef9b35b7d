import { useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import type { Told } from '@/core/layout';
import { isUnderWay, screensOfFlows } from '@/core/navigation/flow';
import { goBack, navigatePop } from '@/core/navigation/navigation';
import { useTicket } from '@/core/navigation/ticket';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { NoticePage } from '@/features/shared/outcome/NoticePage';
import { leaveTrade } from '@/features/trading/flow';
import { sentFromScreen, unconfirmedFrom, watchOrders } from '@/sdui/kit/alreadyDone';
import { runAction } from '@/sdui/kit/runAction';

declare module '@/core/navigation/ticket' {
  interface Tickets {
    /** What was sent, and the way back to the page that sent it. */
    sentEarlier: NoticeProps;
  }
}

interface NoticeProps {
  told: Told;
  /** Opens the page that the user came for. */
  open?: () => unknown;
}

/** Closes the page, and the steps of an order before it. */
function leaveSteps() {
  if (isUnderWay('trade')) leaveTrade();
  else navigatePop(screensOfFlows().length || 1);
}

function Notice({ told: { title, words, look }, open }: NoticeProps) {
  const leave = (next: () => unknown) => () => {
    leaveSteps();
    return next();
  };
  const next = look
    ? { button: look.title, onNext: leave(() => runAction('goToPage', look)) }
    : { button: 'Go on', onNext: leave(() => open?.()) };
  return (
    <>
      <BackGuard onBackHandler={leaveSteps} />
      <NoticePage title={title} words={words} onBack={leaveSteps} {...next} />
    </>
  );
}

/**
 * The page after a browser's reload that has come while an order was under way. The page of the order would offer it a
 * second time.
 */
export function SentEarlier() {
  const found = useTicket('sentEarlier');
  const isOver = !found;
  useEffect(() => {
    // the browser has brought the page back after the user had closed it
    if (isOver) goBack();
  }, [isOver]);
  return found && <Notice {...found} />;
}

/**
 * Draws a screen, unless it would offer an order again: the answer to the order was lost, or a browser's "forward" has
 * brought the screen back after it was closed.
 */
export function OrderedOnce({ children }: { children: ReactNode }) {
  const screen = useRoute().key;
  const [find] = useState(() => (sentFromScreen(screen) ? sentFromScreen : unconfirmedFrom));
  const told = useSyncExternalStore(watchOrders, () => find(screen));
  return told ? <Notice told={told} /> : children;
}
