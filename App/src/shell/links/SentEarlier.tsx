import { useEffect } from 'react';
import { goBack } from '@/core/navigation/navigation';
import { useTicket } from '@/core/navigation/ticket';
import { NoticePage } from '@/features/shared/outcome/NoticePage';
import { forgetSent } from '@/sdui/kit/followSent';
import { deliberate } from '@/sdui/kit/gated';
import { runAction } from '@/sdui/kit/runAction';

/**
 * Tells the user what they have sent, as long as nobody knows how that has ended. It lies above the page on which they
 * wanted to send more, and stays until they decide: a press that is meant for it must not hit the button below.
 */
export function SentEarlier() {
  const notice = useTicket('sentEarlier');
  const isOver = !notice;
  useEffect(() => {
    // the browser has brought the notice back after the user had closed it
    if (isOver) goBack();
  }, [isOver]);
  if (!notice) return undefined;

  const { sent, isPressHeldBack } = notice;
  const { title, words, look } = sent.told;
  const goOn = () => {
    forgetSent(sent);
    goBack();
  };
  const goLook = () => {
    // there they see how it has ended, unless it is still under way
    if (sent.isLost) forgetSent(sent);
    goBack();
    return runAction('goToPage', look);
  };
  return (
    <NoticePage
      title={title}
      words={isPressHeldBack ? `${words} What you have just pressed was not sent.` : words}
      onBack={goBack}
      button={look ? look.title : 'Go back'}
      onNext={deliberate(look ? goLook : goBack)}
      other={{ button: 'Go on anyway', onNext: deliberate(goOn) }}
    />
  );
}
