import { goBack } from '@/core/navigation/navigation';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { AddNotification } from './AddNotification';
import { useAddresses } from './addresses';
import { useSendingFlow } from './flow';
import { SendForm } from './SendForm';
import { SendHeader } from './SendHeader';

/** Sends coins to a wallet outside of the app. */
export function SendCrypto({ currency }: { currency: string }) {
  useSendingFlow();
  const { value: addresses, hasFailed, reload } = useAddresses(currency);
  if (addresses?.length) return <SendForm currency={currency} addresses={addresses} />;
  if (addresses) return <AddNotification currency={currency} />;
  if (hasFailed) return <LoadFailed onRetry={reload} onBack={goBack} />;
  return (
    <>
      <SendHeader currency={currency} />
      <ScreenBody shimmerType="trade_preview" isLoading />
    </>
  );
}
