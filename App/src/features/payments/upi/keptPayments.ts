import { Storage } from '@/core/storage/storage';
import type { PaymentOutside } from './followPayment';

/**
 * The payments of one kind whose end the user does not know yet. They are kept on the device, because a phone may end
 * the app while the user pays in another one.
 */
function keptPayments<Details>(name: string) {
  const all = () => Storage.readJson<Record<string, Details>>(name) ?? {};
  const forget = (id: string) => {
    const { [id]: known, ...others } = all();
    if (known !== undefined) Storage.writeJson(name, others);
  };
  return {
    /** What was kept with each payment, by its id. */
    all,
    forget,
    keep: (id: string, details: Details) => Storage.writeJson(name, { ...all(), [id]: details }),
    /** The same payment, which is no longer kept once its end is known or the user was told to look for it. */
    untilKnown: <E>(id: string, payment: PaymentOutside<E>): PaymentOutside<E> => ({
      ...payment,
      async ask() {
        const end = await payment.ask();
        if (end !== undefined) forget(id);
        return end;
      },
      tell(end) {
        forget(id);
        return payment.tell(end);
      },
    }),
  };
}

/** The amounts of the deposits by UPI. */
export const upiDeposits = keptPayments<string>('upiDeposits');

/** The payments for Indian shares, each with the payment app that the user has chosen. */
export const shareDeposits = keptPayments<string>('shareDeposits');
