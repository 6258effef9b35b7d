import { useState } from 'react';
import { Keyboard } from 'react-native';
import { subtract } from '@/core/money/decimal';
import { formatCurrency, groupIndian } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { formatKeyboardInput } from '@/core/money/typing';
import { Facts } from '@/design-system/basics/Facts';
import { CheckBox } from '@/design-system/fields/CheckBox';
import { TextInput } from '@/design-system/fields/TextInput';
import { Question } from '@/design-system/sheets/Question';
import { ordering } from '@/sdui/kit/gated';
import { decimalsOf, FundPad, PadButton } from './FundPad';
import { logFundEvent, tradeType } from './fundEvent';
import type { RedeemProps } from './props';
import { askExitLoad, type Redemption, redeem } from './redeem';
import { useFundVerdict } from './useFundVerdict';

/** The form for withdrawing money from a fund. */
export function RedeemForm(form: RedeemProps) {
  const { inputDetails, orderDetails, currency = '₹', withDrawDisclaimer } = form;
  const { inputTitle, inputRangeMin: least, inputRangeMax: most, multipleInputValue: step } = inputDetails;
  const [amount, setAmount] = useState('');
  const [isAll, setAll] = useState(false);
  const { error, leadsTo } = useFundVerdict(amount, { most, ...(!isAll && { least, step }) });

  const [progress, setProgress] = useState(0);
  // a withdrawal of this amount is being started
  const isFixed = progress > 0;
  /** The withdrawal that the user must confirm first, because the fund keeps the `load`. */
  const [asked, ask] = useState<Redemption & { load: string }>();
  const answer = (response: 'withdraw' | 'cancel', isEverything: boolean) =>
    logFundEvent('Withdraw Confirm Clicked', form, {
      page: 'MF Withdraw Page',
      response,
      redeem_all: isEverything ? 'yes' : 'no',
    });
  const withdraw = async (wanted: Redemption) => {
    ask(undefined);
    answer('withdraw', wanted.isAll);
    setProgress(90);
    await redeem(wanted, setProgress);
    setProgress(0);
  };
  const submit = ordering(async (pad) => {
    Keyboard.dismiss();
    logFundEvent('Asset Withdraw Clicked', form, {
      trade_type: tradeType('LUMPSUM'),
      'redeem all': isAll ? 'yes' : 'no',
    });
    const wanted = { scheme: orderDetails.symbol ?? '', amount: parseAmount(amount) ?? 0, isAll };
    setProgress(90);
    try {
      const load = await askExitLoad(wanted);
      if (!pad.isInFront()) return;
      if (load) ask({ ...wanted, load });
      else await withdraw(wanted);
    } finally {
      setProgress(0);
    }
  });

  return (
    <>
      <FundPad
        fund={form}
        footer={
          <PadButton title="Withdraw" disabled={!leadsTo} progress={progress} onClick={() => submit()} />
        }
      >
        <TextInput
          variant="wallet"
          title={inputTitle}
          labelColor="grey01_black04"
          placeholder={`₹${groupIndian(least)}`}
          prefix={amount && currency}
          isLocalisedInput
          precision={isAll ? 2 : decimalsOf(step)}
          value={amount}
          isDisabled={isFixed}
          errorMessage={error}
          subTextLeftLabel="Available"
          subTextLeftValue={formatCurrency(most)}
          subTextRight={`Min: ₹${groupIndian(least)}`}
          onChange={(text) => {
            setAll(false);
            setAmount(text);
          }}
        />
        <CheckBox
          label="Redeem All"
          labelVariant="label1"
          isSelected={isAll}
          disabled={isFixed}
          onClick={(isEverything) => {
            logFundEvent('Asset Withdraw Redeem All Clicked', form);
            setAll(isEverything);
            if (isEverything) setAmount(formatKeyboardInput(String(most), { precision: 2 }));
          }}
        />
      </FundPad>
      <Question
        isOpen={!!asked}
        title={withDrawDisclaimer?.disclaimerHeader ?? 'Withdraw now?'}
        words={withDrawDisclaimer?.disclaimerText}
        yes="Yes, Withdraw"
        no="No, Cancel"
        onYes={() => asked && withdraw(asked)}
        onNo={() => {
          if (asked) answer('cancel', asked.isAll);
          ask(undefined);
        }}
      >
        {asked && (
          <Facts
            facts={[
              { label: 'Exit Load', value: formatCurrency(asked.load) },
              { label: 'Amount Receivable', value: formatCurrency(subtract(asked.amount, asked.load)) },
            ]}
          />
        )}
      </Question>
    </>
  );
}
