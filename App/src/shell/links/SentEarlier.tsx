import { useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import type { Told } from '@/core/layout';
import { goBack, navigatePop } from '@/core/navigation/navigation';
import { useTicket } from '@/core/navigation/ticket';
import { NoticePage } from '@/features/shared/outcome/NoticePage';
import { sentFromScreen } from '@/sdui/kit/alreadyDone';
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

function Notice({ told: { title, words, look }, open }: NoticeProps) {
  const leave = (next: () => unknown) => () => {
    navigatePop();
    return next();
  };
  const next = look
    ? { button: look.title, onNext: leave(() => runAction('goToPage', look)) }
    : { button: 'Go on', onNext: leave(() => open?.()) };
  return <NoticePage title={title} words={words} onBack={goBack} {...next} />;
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
 * Draws a screen, unless an order was sent from it before. A browser's "forward" brings back a screen that was closed,
 * and the screen would offer the order again.
 */
export function OrderedOnce({ children }: { children: ReactNode }) {
  const screen = useRoute().key;
  const [told] = useState(() => sentFromScreen(screen));
  return told ? <Notice told={told} /> : children;
}
