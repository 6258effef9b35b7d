import { useEffect, useEffectEvent } from 'react';
import { navigate } from '@/core/navigation/navigation';
import { logService } from '@/core/telemetry/log';
import { Button } from '@/design-system/basics/Button';
import { CoinsSentPicture } from '@/design-system/basics/CoinsSentPicture';
import { Message } from '@/design-system/basics/Message';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { holdingsHaveChanged } from '@/features/trading/freeCoins';
import { leaveSending, useSendingFlow } from './flow';
import type { CoinParams, CoinProps } from './forCoin';

interface SuccessParams extends CoinParams {
  title: string;
  message: string;
}

/** The coins are on their way. */
export function SendSuccess({ currency, params: { title = '', message = '' } }: CoinProps<SuccessParams>) {
  useSendingFlow();
  const begin = useEffectEvent(() => {
    holdingsHaveChanged();
    logService({ name: 'Withdraw Crypto Successful', allProperties: { currency } });
  });
  useEffect(() => begin(), []);
  const open = (page: 'ASSET' | 'ORDERS') => {
    leaveSending();
    navigate(page, { symbol: currency });
  };
  return (
    <>
      <BackGuard onBackHandler={() => open('ASSET')} />
      <FormScreen
        footer={<Button title="Go to Orders" isButtonFluid onClick={() => open('ORDERS')} />}
        isCenter
      >
        <Message picture={<CoinsSentPicture />} title={title} words={message} isHeading />
      </FormScreen>
    </>
  );
}
