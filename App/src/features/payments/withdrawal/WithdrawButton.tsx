import { useState } from 'react';
import { Keyboard } from 'react-native';
import { compare } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { useUnchanged } from '@/core/react/useUnchanged';
import { type AnyRecord, readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { WITHDRAW_MUTATION } from '@/data/catalogue/payments';
import { Refused, Unconfirmed } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { Button, type ButtonProps } from '@/design-system/basics/Button';
import { widget } from '@/design-system/frame/widget';
import { tellEnd, tellFailure } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';

export interface WithdrawButtonProps extends Omit<ButtonProps, 'title'> {
  title?: string;
  /** The account that the money goes to. */
  bankUUID?: string;
  /** "USST" for dollars. These are only sent to the backend after the user has confirmed them. */
  asset?: string;
  logServiceEvent?: AnyRecord;
}

const confirm = () => setEntries({ isVisible: true });

/**
 * Sends the amount in the entry "inputValue" to the backend, and opens the sheet on which the user confirms the
 * withdrawal.
 */
export const WithdrawButton = widget<WithdrawButtonProps>(
  'WithdrawButton',
  {},
  ({ title = 'Withdraw', bankUUID = '', asset, logServiceEvent, ...button }) => {
    const [isSending, setSending] = useState(false);
    const { amount, isWrong, isStarting } = useStore(({ withdraw }, entry) => ({
      amount: String(entry('inputValue') ?? ''),
      isWrong: !!entry('errorMessage'),
      isStarting: withdraw.isStarting,
    }));
    const isEmpty = compare(amount, 0) <= 0;
    const isDollars = asset === 'USST';
    const shown = formatCurrency(amount, { currency: isDollars ? 'USD' : 'INR', stripTrailingZeros: true });
    const isUnchanged = useUnchanged(amount);

    const withdraw = async () => {
      Keyboard.dismiss();
      const screen = thisScreen();
      const wanted = { currency: 'inr', bank_account_uuid: bankUUID, amount: parseAmount(amount) ?? 0 };
      logRecord(logServiceEvent, wanted);
      if (isDollars) return confirm();
      setSending(true);
      try {
        const answer = await send(WITHDRAW_MUTATION, wanted, { tellsSuccess: true });
        const withdraw_uuid = String(readPath(answer, 'data.withdrawal_id') ?? '');
        // without an id there is nothing that the user could confirm
        if (!withdraw_uuid) throw new Refused('');
        if (!screen.isOpen() || !isUnchanged()) return undefined;
        put('withdraw', { withdraw_uuid, amount: wanted.amount });
        return confirm();
      } catch (error) {
        // whatever the backend has done with it, no money moves before the user confirms
        if (error instanceof Unconfirmed)
          tellEnd('error', 'We got no response. Nothing was withdrawn. Please try again');
        else tellFailure(error, words);
        throw error;
      } finally {
        setSending(false);
      }
    };
    return (
      <Button
        icon="right_arrow_black"
        iconSize="xs"
        iconPosition="right"
        {...button}
        title={isEmpty ? title : `${title} ${shown}`}
        disabled={isEmpty || isWrong}
        isHaveProgressBar
        progressBarPercentage={isSending || isStarting ? 99 : 0}
        progressDuration={1000}
        onClick={withdraw}
      />
    );
  },
);

const words = { refused: 'Something went wrong', unconfirmed: '', done: '' };
