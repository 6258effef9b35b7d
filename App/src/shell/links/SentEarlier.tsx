import type { Told } from '@/core/layout';
import { goBack, navigatePop } from '@/core/navigation/navigation';
import { useTicket } from '@/core/navigation/ticket';
import { Button } from '@/design-system/basics/Button';
import { Icon } from '@/design-system/basics/Icon';
import { Message } from '@/design-system/basics/Message';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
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
  return (
    <FormScreen
      header={<PageHeader onBack={goBack} isLast />}
      footer={
        look ? (
          <Button title={look.title} isButtonFluid onClick={leave(() => runAction('goToPage', look))} />
        ) : (
          <Button title="Go on" isButtonFluid onClick={leave(() => open?.())} />
        )
      }
      isCenter
    >
      <Message
        picture={<Icon name="circled_info_white" size="xxl" />}
        title={title}
        words={words}
        isHeading
      />
    </FormScreen>
  );
}
