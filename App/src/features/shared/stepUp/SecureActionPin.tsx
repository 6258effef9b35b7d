import type { EventDetails } from '@/core/layout';
import { put } from '@/data/store/put';
import { PinPage } from './PinPage';
import { useStep } from './useStep';
import { verifySecureAction } from './verifySecureAction';

const pressed = (component_name: string, event_name: string): EventDetails => ({
  component_name,
  event_name,
  event_properties: { page: { type: 'all', value: 'Secure Action PIN' } },
});

/** The step of a check that asks for the PIN. */
export function SecureActionPin() {
  const step = useStep('PIN');
  if (!step) return null;
  const verify = async (pin: string) => {
    const { triesLeft } = await verifySecureAction(step, 'PIN', pin);
    if (triesLeft !== undefined) put('phoneNumber', { userPinRetriesRemaining: triesLeft });
  };
  return (
    <PinPage
      heading="Enter your PIN"
      text="Enter the secure PIN to access your account."
      hasBack
      help={pressed('Need Help', 'Clicked')}
      forgot={pressed('Forgot PIN', 'clicked')}
      onPin={verify}
    />
  );
}
