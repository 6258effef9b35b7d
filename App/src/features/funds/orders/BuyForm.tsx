import { useState } from 'react';
import { Keyboard } from 'react-native';
import { parseAmount } from '@/core/money/parse';
import { formatKeyboardInput } from '@/core/money/typing';
import { own } from '@/core/records';
import { TextInput } from '@/design-system/fields/TextInput';
import { OrderTypes } from '@/features/shared/orders/OrderTypes';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { buyFund, type ConsentPage } from './buy';
import { decimalsOf, FundPad, PadButton } from './FundPad';
import { logFundEvent, tradeType } from './fundEvent';
import { InstalmentDay } from './InstalmentDay';
import { OrderNomineeSheet } from './OrderNomineeSheet';
import { firstType } from './orderType';
import type { BuyProps, Purchase } from './props';
import { useIsAware } from './riskBox';
import { useShownEntries } from './shownEntries';
import { useFundVerdict } from './useFundVerdict';

/** For how much the user buys units of a fund, and whether once or each month. */
export function BuyForm(form: BuyProps) {
  const { inputDetails, orderTypesData: types = [], orderTypeInputRange = {}, currency = '₹' } = form;
  const { mfPaymentRTARoute: isRegistrar, tradeIntentProceedUI, riskCheckBox } = form;
  const { inputTitle, multipleInputValue: step } = inputDetails;
  const precision = decimalsOf(step);

  const [type, setType] = useState(() => firstType(types, form.defaultOrderType));
  const chosen = types.find(({ key }) => key === type);
  const limits = own(orderTypeInputRange, type) ?? {};
  const { minValue, maxValue, minValueFormatted = '--', maxValueFormatted = '--' } = limits;

  // the text of the field until the user types
  const least =
    form.showDefaultValue === false ? '' : formatKeyboardInput(String(minValue ?? ''), { precision });
  const [typed, setTyped] = useState<string>();
  const text = typed ?? least;
  const amount = parseAmount(text) ?? 0;
  const verdict = useFundVerdict(text, { least: minValue, most: maxValue, step });
  const isClosed = chosen?.isEnabled === false;
  const error = verdict.error || (isClosed && amount ? `${chosen.label} is disabled` : '');
  const isFine = verdict.leadsTo !== undefined && !isClosed;

  const isAware = useIsAware();
  const [day, setDay] = useState(Number(form.sipDetails?.defaultSIPDate) || 2);
  const [marked, mark] = useState<number>();
  useShownEntries(form, { type, amount: isFine ? amount : undefined, day, marked: marked ?? day });
  const [progress, setProgress] = useState(0);
  // an order is being placed as the form was when its button was pressed
  const isFixed = progress > 0;
  const [asked, ask] = useState<Purchase>();
  const confirm = (purchase: Purchase, consentPage: ConsentPage) =>
    buyFund(purchase, consentPage, setProgress);
  const submit = () => {
    Keyboard.dismiss();
    logFundEvent('Trade Proceed Clicked', form, { trade_type: tradeType(type) });
    if (form.riskAppetite)
      logFundEvent('Trade Risk Proceed Clicked', form, { status: form.schemeRiskStatus });
    const purchase: Purchase = { form, type, amount, day, isAware };
    if (form.isfolioExists) return confirm(purchase, 'TRADE_BUY');
    return form.bottomSheetNomineeStatus?.title
      ? ask(purchase)
      : confirm(purchase, 'TRADE_BUY_FOLIO_NOT_EXIST');
  };

  return (
    <>
      <FundPad
        fund={form}
        footer={
          isRegistrar ? (
            <LayoutNodes nodes={tradeIntentProceedUI?.components ?? []} />
          ) : (
            <PadButton
              title="Proceed"
              icon="right_triangle_arrow_black"
              disabled={!isFine || !isAware}
              progress={progress}
              onClick={submit}
            />
          )
        }
      >
        <TextInput
          variant="wallet"
          title={inputTitle}
          labelColor="grey01_black04"
          placeholder={minValueFormatted}
          prefix={text && currency}
          isLocalisedInput
          precision={precision}
          value={text}
          isDisabled={isFixed}
          errorMessage={error}
          subTextRight={`Min: ${minValueFormatted}  Max: ${maxValueFormatted}`}
          onChange={setTyped}
        />
        {(!isRegistrar || form.fromMFPortfolioDetails) && (
          <OrderTypes
            title={form.orderTypeTitle}
            types={isFixed ? types.map((each) => ({ ...each, isEnabled: false })) : types}
            chosen={chosen?.label ?? ''}
            newest=""
            onChoose={(next) => {
              const key = types.find(({ label }) => label === next.label)?.key;
              if (!key || next.isEnabled === false) return;
              Keyboard.dismiss();
              setType(key);
              setTyped('');
              logFundEvent(key === 'SIP' ? 'Trade SIP Clicked' : 'Trade One Time Clicked', form);
            }}
          />
        )}
        {type === 'SIP' && (
          <InstalmentDay form={form} day={day} isDisabled={isFixed} onMark={mark} onChange={setDay} />
        )}
        {!isRegistrar && riskCheckBox && <LayoutNodes nodes={[riskCheckBox]} />}
      </FundPad>
      {form.schemeReadMoreBottomSheetUI && <LayoutNodes nodes={[form.schemeReadMoreBottomSheetUI]} />}
      <OrderNomineeSheet
        purchase={asked}
        onBuy={(purchase) => confirm(purchase, 'NOMINEE_TRADE_BUY')}
        onClose={() => ask(undefined)}
      />
    </>
  );
}
