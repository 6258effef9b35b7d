import { useState } from 'react';
import { View } from 'react-native';
import { abbreviate, formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { formatKeyboardInput } from '@/core/money/typing';
import { useKeyboardTop } from '@/core/platform/keyboard';
import type { AnyRecord } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { Button } from '@/design-system/basics/Button';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { CheckBox } from '@/design-system/fields/CheckBox';
import { Caption } from '@/design-system/fields/ChoiceRow';
import { Dropdown } from '@/design-system/fields/Dropdown';
import { TextInput } from '@/design-system/fields/TextInput';
import { widget } from '@/design-system/frame/widget';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { log, logConsent } from '@/features/fixedDeposits/log';
import { useVerdict } from '@/features/shared/orders/useAmount';
import { runAction } from '@/sdui/kit/runAction';
import { interestPerCycle, isPaidAtEnd, maturedAmount } from './interest';
import { accepted, addToOrder, currentOrder } from './order';
import { PlanChoice } from './PlanChoice';
import { type DepositPlan, type Offer, plansFor } from './plans';

export interface BuyFormProps extends Offer {
  amountTitle: string;
  interestRateTitle: string;
  interestSheetCTATitle?: string;
  interestSheetURL?: string;
  /** The title of the sheet with all lengths, and of the button that opens it while no plan is chosen. */
  customDateTitle: string;
  payoutFrequencyTitle: string;
  payoutOptions: readonly { label: string; value: string }[];
  /** The text of the link to the terms, and the text after it. */
  tncTitle?: string;
  tncText?: string;
  tncURL?: string;
  buttonCTATitle?: string;
  buttonCTAAction: { name?: string; page?: string; params?: AnyRecord & { disabled?: boolean } };
}

const AT_END = 'At Maturity';
const openWebPage = (webURL: string) =>
  runAction('goToPage', { page: 'GENERIC_WEBVIEW', params: { webURL } });

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 } as const;

/** What the deposit pays: the whole amount at its end, or the interest of one period. */
function Earnings({ plan, amount, payout }: { plan: DepositPlan; amount: number; payout: string }) {
  const { interest_payout_frequency: frequency, interest_rate: rate, tenure_months: months } = plan;
  const [label, earn] = isPaidAtEnd(payout)
    ? [`Matured Amount @${rate}%`, maturedAmount]
    : [`${frequency} Interest Payment`, interestPerCycle];
  return (
    <View style={row}>
      <Text variant="body" color="grey01_black04" flexShrink={1}>
        {label}
      </Text>
      <Text variant="header4" weight={800} color="marketUp">
        {formatCurrency(earn(amount, rate, months, payout), { precision: 0 })}
      </Text>
    </View>
  );
}

/** How much the user deposits, for how long, and when they want the interest. */
export const BuyForm = widget<BuyFormProps>(
  'BuyFDForm',
  { required: ['plans', 'payoutOptions', 'payoutModeMap', 'buttonCTAAction'] },
  (form) => {
    const { payoutModeMap, payoutOptions, buttonCTAAction: next } = form;
    const { tncURL, tncTitle: terms = 'Terms and conditions', tncText = '' } = form;
    const [before] = useState(() => currentOrder().order_details);
    const [payout, setPayout] = useState(
      () =>
        Object.keys(payoutModeMap).find((each) => payoutModeMap[each] === before.interest_payout_freq) ??
        AT_END,
    );
    const [months, setMonths] = useState(before.tenor_month);
    const offer = plansFor(form, payout, months);
    const { plan } = offer;
    const { minimum_amount: least, maximum_amount: most } = plan ?? {};

    // `undefined` until the user types: the field then shows the least amount
    const [typed, setTyped] = useState<string>();
    const text = typed ?? formatKeyboardInput(String(least ?? ''), { precision: 0 });
    const amount = parseAmount(text) ?? 0;
    const { error, leadsTo } = useVerdict(text, {
      least,
      most,
      words: {
        tooLittle: `Minimum allowed amount is ${least}`,
        tooMuch: `Maximum allowed amount is ${most}`,
      },
    });

    const [hasAgreed, setAgreed] = useState(false);
    const isTyping = useKeyboardTop() !== Number.POSITIVE_INFINITY;

    const invest = () => {
      if (!plan) return undefined;
      setEntries({ currentAssetTypeForKyc: 'FIXED_DEPOSIT', isRoutedFromProfile: false });
      addToOrder({
        plan_id: plan.id,
        order_details: {
          interest_payout_freq: plan.interest_payout_frequency,
          fd_amount: amount,
          tenor_month: plan.tenure_months,
          interest: plan.interest_rate,
        },
        bfl_tnc: accepted(),
      });
      return runAction(next.name, { page: next.page, params: next.params });
    };
    return (
      <FormScreen
        footer={
          <Button
            title={form.buttonCTATitle || 'Continue'}
            isButtonFluid
            disabled={!plan || !leadsTo || !hasAgreed || next.params?.disabled === true}
            onClick={invest}
          />
        }
      >
        <View style={{ gap: 24, paddingVertical: 8 }}>
          <TextInput
            variant="wallet"
            title={form.amountTitle}
            prefix="₹"
            placeholder="   0"
            isLocalisedInput
            precision={0}
            value={text}
            errorMessage={error}
            subTextRight={
              plan &&
              `Min: ${formatCurrency(least, { precision: 0 })}  |  Max: ${abbreviate(most, { currency: 'INR' })}`
            }
            onChange={setTyped}
          />
          <View style={{ gap: 16 }}>
            <View style={row}>
              <Caption>{form.interestRateTitle}</Caption>
              {!!form.interestSheetURL && (
                <Pills
                  label={form.interestSheetCTATitle}
                  variant="ghost"
                  hasGhostPadding={false}
                  onClick={() => openWebPage(form.interestSheetURL!)}
                />
              )}
            </View>
            <PlanChoice offer={offer} label={form.customDateTitle} onChoose={setMonths} />
          </View>
          <View role="group" accessibilityLabel={form.payoutFrequencyTitle} style={{ gap: 8 }}>
            <Caption>{form.payoutFrequencyTitle}</Caption>
            <Dropdown
              label="At maturity"
              optionsTitle="Interest Payout"
              options={payoutOptions}
              selected={payout}
              defaultSelected={AT_END}
              hideClearCTA
              onSelect={(value) => {
                setPayout(String(value));
                log('Payout Frequency Changed', { value });
              }}
            />
          </View>
          {plan && leadsTo && !isTyping && <Earnings plan={plan} amount={amount} payout={payout} />}
          <CheckBox
            label={`${tncURL ? `<a href='${tncURL}'>${terms}</a>` : terms} ${tncText}`}
            labelVariant="body"
            hasLinks
            accessibilityLabel="I agree"
            onLinkClick={openWebPage}
            isSelected={hasAgreed}
            onClick={(isSelected) => {
              setAgreed(isSelected);
              logConsent('Buy Page Declaration Clicked', isSelected);
            }}
          />
        </View>
      </FormScreen>
    );
  },
);
