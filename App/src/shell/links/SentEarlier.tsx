import { useEffect } from 'react';
import type { Told } from '@/core/layout';
import { isUnderWay, screensOfFlows } from '@/core/navigation/flow';
import { goBack, navigatePop } from '@/core/navigation/navigation';
import { useTicket } from '@/core/navigation/ticket';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { NoticePage } from '@/features/shared/outcome/NoticePage';
import { leaveTrade } from '@/features/trading/flow';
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

/** Tells the user what they have sent, in place of the page that would offer it again. */
export function SentNotice({ told: { title, words, look }, open }: NoticeProps) {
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
  return found && <SentNotice {...found} />;
}
