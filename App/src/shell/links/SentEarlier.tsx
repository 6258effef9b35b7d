import type { Told } from '@/core/layout';
import { goBack, navigatePop } from '@/core/navigation/navigation';
import { useTicket } from '@/core/navigation/ticket';
import { NoticePage } from '@/features/shared/outcome/NoticePage';
import { runAction } from '@/sdui/kit/runAction';

declare module '@/core/navigation/ticket' {
  interface Tickets {
    /** What was sent, and the way back to the page that sent it. */
    sentEarlier: { told: Told; open: () => unknown };
  }
}

/**
 * The page after a browser's reload that has come while an order was under way. The page of the order would offer it a
 * second time.
 */
export function SentEarlier() {
  const { told, open } = useTicket('sentEarlier') ?? {};
  if (!told) return null;
  const { title, words, look } = told;
  const leave = (next: () => unknown) => () => {
    navigatePop();
    return next();
  };
  const next = look
    ? { button: look.title, onNext: leave(() => runAction('goToPage', look)) }
    : { button: 'Go on', onNext: leave(() => open?.()) };
  return <NoticePage title={title} words={words} onBack={goBack} {...next} />;
}
