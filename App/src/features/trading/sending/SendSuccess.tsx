/*
 * Shows the last page of the sending flow, with the title and message handed over in its route
 * params. On mounting, it reports that the crypto holdings have changed and logs the success. Both
 * ways out leave the flow first: the button opens the orders through showTransfers, and going back
 * opens the page of the coin, so that the user does not land on the form again.
 */
import { useEffect, useEffectEvent } from 'react';
import { navigate } from '@/core/navigation/navigation';
import { logService } from '@/core/telemetry/log';
import { Button } from '@/design-system/basics/Button';
import { CoinsSentPicture } from '@/design-system/basics/CoinsSentPicture';
import { Message } from '@/design-system/basics/Message';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { leaveSending, showTransfers, useSendingFlow } from './flow';
import type { CoinParams, CoinProps } from './forCoin';

interface SuccessParams extends CoinParams {
  title: string;
  message: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    CRYPTO_WITHDRAW_PREVIEW: SuccessParams;
  }
}

/** The coins are on their way. */
export function SendSuccess({
  currency,
  params: { title = '', message = '' },
}: CoinProps<'CRYPTO_WITHDRAW_PREVIEW'>) {
  useSendingFlow();
  // As an effect event it reads the current currency, although the effect below runs on mounting
  // alone.
  const begin = useEffectEvent(() => {
    holdingsHaveChanged('CRYPTO');
    logService({ name: 'Withdraw Crypto Successful', allProperties: { currency } });
  });
  useEffect(() => begin(), []);
  const showCoin = () => {
    leaveSending();
    navigate('ASSET', { symbol: currency });
  };
  return (
    <>
      <BackGuard onBackHandler={showCoin} />
      <FormScreen
        footer={<Button title="Go to Orders" isButtonFluid onClick={() => showTransfers(currency)} />}
        isCenter
      >
        <Message picture={<CoinsSentPicture />} title={title} words={message} isHeading />
      </FormScreen>
    </>
  );
}
