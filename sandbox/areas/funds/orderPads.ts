/*
 * Builds the form on which a user buys or sells a fund. The mode in the request picks the side,
 * and both sides start from the same facts about the fund. A purchase adds limits, SIP dates, the
 * risk consent and what the account already holds, and the nominees are written to the store
 * before the form. If a request header says that the registrar is in use, further fields are laid
 * over the purchase form, with a button of its own that starts the purchase on the backend.
 */
import type { AttributesOf } from '@/core/layout';
import { box, button, fed, node, note } from '@/core/nodes';
import { live, row, tile, when } from '../../parts';
import { type Caller, type PageAnswer, signedIn } from '../../server/area';
import { FUND, fundNamed } from '../../world/fundOrders';
import { heldIn } from '../../world/ledger';
import { DAY, rupees } from '../../world/market';
import { SOON } from '../../world/plans';
import { exitLoadInWords, factsOf } from './fundFacts';
import { fundLogo } from './fundRows';
import { redeemable } from './holding';
import { listedNominees, nomineeState } from './nominees';
import { PAYMENT } from './orderPages';

/**
 * Tells whether two funds belong together: `buying` compares the house of the chosen fund with
 * those of the funds held.
 */
const houseOf = (symbol: string) => factsOf(fundNamed(symbol)).house;

/**
 * The tick box and the consent in the purchase form share this sentence, so the consent repeats
 * what the user has read.
 */
const AWARE = 'I know what this fund invests in, and that I can lose money.';
/**
 * The hint below the box depends on the state `useMFTradeRiskCheckBox` being false.
 */
const risk = box(
  { gap: 8 },
  fed('mfTradeRiskCheckBox', node('checkBox', { label: AWARE, labelVariant: 'label1' })),
  when('useMFTradeRiskCheckBox', false, note('Tick the box to continue.', { variant: 'label2' })),
);

/**
 * One-time orders and plans use the same range. The formatted texts come from the same two
 * numbers, so they can't drift apart.
 */
const limits = {
  minValue: FUND.least,
  maxValue: FUND.most,
  minValueFormatted: rupees(FUND.least, 0),
  maxValueFormatted: rupees(FUND.most, 0),
};
/**
 * Gives the days 1 to 28, which exist in every month, even in February. Day 1 is listed but
 * disabled, so 2 to 28 can be chosen. The default SIP date of 5 must stay among these.
 */
const days = Array.from({ length: 28 }, (_, i) => ({ data: i + 1, isEnabled: i + 1 !== 1 }));

/**
 * The words for the nominee sheet. The flag only changes texts here; `buying` sets it from whether
 * the account has at least one nominee.
 */
const nominees = (isNomineeAdded: boolean) => ({
  isNomineeAdded,
  title: isNomineeAdded ? 'Use the same nominees?' : 'No nominee yet',
  content: isNomineeAdded
    ? 'This is your first order with this fund house. You can use the nominees of your account.'
    : 'A nominee inherits your units if something happens to you.',
  primaryButton: isNomineeAdded ? 'Use the same' : 'Continue without',
  secondaryButton: isNomineeAdded ? 'Change nominees' : 'Add a nominee',
});

/**
 * Taken from the node itself, so the compiler notices a field that the form doesn't know.
 */
type Form = AttributesOf<'mutualFundTradeForm'>;

/**
 * Both `buying` and `selling` spread this first, so a field that they set themselves would win.
 */
const facts = (symbol: string, { origin }: Caller): Form => {
  const fund = fundNamed(symbol);
  return {
    schemeName: fund.name,
    assetLogo: fundLogo(fund, origin),
    category: fund.category,
    subCategory: fund.subCategory,
    schemeRiskStatus: fund.risk,
    amc_name: houseOf(symbol),
  };
};

function buying(symbol: string, orderType: string, caller: Caller): Form {
  const account = signedIn(caller);
  // The symbols of the funds held. A fund in this list makes `isSchemeExists` true, and
  // `isfolioExists` as well, because it shares its own house. Another fund of the same house makes
  // just the second one true.
  const held = Object.keys(heldIn(account, 'MUTUAL_FUNDS'));
  // Only the exact text 'true' counts. Otherwise `false` is spread at the end, which adds no
  // fields. With the registrar, the extra fields come last and include `SOON + 1` instalment
  // dates, of which the first is today in UTC.
  const isRegistrar = caller.headers.mfrtagateway === 'true';
  return {
    ...facts(symbol, caller),
    headerTitle: 'Invest',
    orderDetails: { symbol, mode: 'BUY' },
    inputDetails: { inputTitle: 'How much?', multipleInputValue: FUND.step },
    orderTypeTitle: 'How often?',
    orderTypesData: [
      { key: 'LUMPSUM', label: 'One-time', isEnabled: true },
      { key: 'SIP', label: 'Every month', isEnabled: true },
    ],
    defaultOrderType: orderType === 'SIP' ? 'SIP' : 'LUMPSUM',
    orderTypeInputRange: { LUMPSUM: limits, SIP: limits },
    // else a user who types 500 behind the least amount buys for ₹1,00,500
    showDefaultValue: false,
    onClickParams: { LUMPSUM: { page: PAYMENT }, SIP: { page: { paymentScreen: PAYMENT } } },
    sipDetails: { label: 'SIP date', defaultSIPDate: 5 },
    sipEnabledDates: days,
    riskCheckBox: risk,
    sidKimConsent: { consent_entity_id: 21, additional_data: [{ consent_text: AWARE }] },
    isSchemeExists: held.includes(symbol),
    isfolioExists: held.some((other) => houseOf(other) === houseOf(symbol)),
    bottomSheetNomineeStatus: nominees(listedNominees(account).length > 0),
    ...(isRegistrar && registrar(symbol)),
  };
}

/** The day of a moment, such as 2024-05-20. */
const dayOf = (moment: number) => new Date(moment).toISOString().slice(0, 10);

/**
 * Names the state of the amount field. The Proceed button sends it as an identifier and also
 * watches it to disable itself. An empty field parses to NaN, which is not above 0, so the button
 * stays disabled; 500 enables it. Testing for `<= 0` instead would let NaN through.
 */
const AMOUNT = 'state_mf_trade_textInput_main';

/** With the registrar of the funds, the page itself opens the next one. */
const registrar = (symbol: string): Form => ({
  mfPaymentRTARoute: true,
  fromMFPortfolioDetails: true,
  sipInstallmentRange: Array.from({ length: SOON + 1 }, (_, i) => dayOf(Date.now() + i * DAY)),
  installmentDateUI: tile(
    row(note('First instalment'), live('state_mf_firstInstallment_text')),
    row(note('Next instalment'), live('state_mf_nextInstallment_text')),
  ),
  tradeIntentProceedUI: {
    components: [
      fed(
        'customExpression_main',
        button('Proceed', {
          name: 'callAPI',
          params: {
            queries: [
              {
                name: 'beginFundPurchase',
                type: 'mutation',
                context: { tenant: 'MUTUAL_FUNDS' },
                variables: {
                  symbol,
                  identifiers: {
                    amount: AMOUNT,
                    type: 'defaultMFOrderType',
                    day: 'state_mf_installment_day',
                    paymentFlow: 'state_mf_payment_flow',
                  },
                },
              },
            ],
          },
        }),
        {
          isExpression: true,
          isDeepStateCalc: true,
          allowFalsy: true,
          expressionParams: ['amount'],
          expressionCalcParams: [AMOUNT],
          expressions: { disabled: '!(parseFloat(amount) > 0)' },
        },
      ),
    ],
  },
});

/**
 * Has no order types, dates or consent, unlike a purchase. The upper limit is what this account
 * can redeem now, so it must be worked out for each request, and amounts go in steps of 1.
 */
function selling(symbol: string, caller: Caller): Form {
  const fund = fundNamed(symbol);
  return {
    ...facts(symbol, caller),
    headerTitle: 'Withdraw',
    orderDetails: { symbol, mode: 'SELL' },
    inputDetails: {
      inputTitle: 'How much?',
      inputRangeMin: FUND.least,
      inputRangeMax: redeemable(signedIn(caller), fund).amount,
      multipleInputValue: 1,
    },
    withDrawDisclaimer: {
      disclaimerHeader: 'Withdraw now?',
      disclaimerText: `This fund has an exit load: ${exitLoadInWords(fund)}.`,
    },
  };
}

interface Asked {
  symbol?: string;
  mode?: string;
  orderType?: string;
}

/** The form for an order of a fund. */
export function fundPad({ symbol = '', mode = 'buy', orderType = '' }: Asked, caller: Caller): PageAnswer {
  // 'SELL' and 'sell' both lead to the withdrawal. Any other mode gives the purchase form, as does
  // a missing one.
  if (mode.toLowerCase() === 'sell') return [node('mutualFundTradeForm', selling(symbol, caller))];
  return [
    // written again on each return, because the user may have changed the list and then left it
    nomineeState(listedNominees(signedIn(caller)), { isUpdateInitialStateOnFocus: true }),
    node('mutualFundTradeForm', buying(symbol, orderType, caller)),
  ];
}
