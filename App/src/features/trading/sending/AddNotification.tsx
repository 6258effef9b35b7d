import { useState } from 'react';
import { Button } from '@/design-system/basics/Button';
import { Mascot } from '@/design-system/basics/Mascot';
import { Message } from '@/design-system/basics/Message';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { runAction } from '@/sdui/kit/runAction';
import { Notice } from './Notice';
import { SendHeader } from './SendHeader';

/** Asks the user to save an address first, because coins can only be sent to a saved one. */
export function AddNotification({ currency }: { currency: string }) {
  const coin = currency.toUpperCase();
  const [isAsked, setAsked] = useState(false);
  const add = () => {
    setAsked(false);
    return runAction('goToPage', { page: 'ADD_WALLET_ADDRESS', params: { currency } });
  };
  return (
    <>
      <FormScreen
        header={<SendHeader currency={currency} hasAddresses />}
        footer={<Button title={`Add ${coin} Address`} isButtonFluid onClick={() => setAsked(true)} />}
        isCenter
      >
        <Message
          picture={<Mascot />}
          title={`${coin} Wallet Address`}
          words={`For security reasons, you would need to add your address before you send any ${coin} . This will get activated in 24 hours`}
        />
      </FormScreen>
      <Notice
        title="Please Note"
        currency={currency}
        isVisible={isAsked}
        onClose={() => setAsked(false)}
        onAgree={add}
      />
    </>
  );
}
