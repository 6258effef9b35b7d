import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import type { EventDetails } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import type { AnyRecord } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { storeDepositAmount } from '@/data/store/mirrored';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import { useWallet } from '@/features/shared/balances/useWallet';
import { useVerdict } from '@/features/shared/orders/useAmount';
import { AmountEntry, type AmountEntryProps } from './AmountEntry';
import { logMoney } from './depositClick';
import { depositRules } from './limits';

export interface DepositFormProps extends AmountEntryProps {
  loadPageEvent?: { eventDetails?: EventDetails };
  /** Logged with each amount that the user adds. */
  logServiceEvent?: AnyRecord;
}

const setTyping = (depositInputFocussed: boolean) => put('localState', { depositInputFocussed });

/** The form for a deposit in rupees. It keeps the amount in the store, where the pages for paying read it. */
export const DepositForm = widget<DepositFormProps>(
  'DepositForm',
  { required: ['depositInput'] },
  ({ loadPageEvent, logServiceEvent, ...props }) => {
    const { value, wallet } = props.depositInput;
    const amount = useStore(({ localState }) => localState.depositInputVal);
    const { error } = useVerdict(amount, depositRules(wallet));
    useLayoutEffect(() => {
      storeDepositAmount(formatCurrency(value, { stripTrailingZeros: true, stripSymbols: true }));
    }, [value]);
    // the button below is a separate node, which reads the error from the store
    useLayoutEffect(() => put('localState', { depositInputError: error }), [error]);

    const balance = useWallet();
    const opened = useEffectEvent(() => logMoney(loadPageEvent?.eventDetails, { balance }));
    useEffect(() => {
      setTyping(false);
      opened();
    }, []);
    return (
      <AmountEntry
        {...props}
        placeholder="100"
        amount={amount}
        error={error}
        onChange={storeDepositAmount}
        onAdd={(buttonText) =>
          logRecord(logServiceEvent, { page: 'DEPOSIT', buttonText, assetClass: 'Crypto' })
        }
        onFocus={() => setTyping(true)}
        onBlur={() => setTyping(false)}
      />
    );
  },
);
