import type { LayoutNode } from '@/core/layout';
import { parseAmount } from '@/core/money/parse';
import { navigate } from '@/core/navigation/navigation';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logRecord } from '@/core/telemetry/log';
import { MF_AUTHORIZE_MANDATE, MF_CREATE_MANDATE } from '@/data/catalogue/funds';
import { Refused, refusalIn, Unconfirmed } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { placesToLook } from '@/features/shared/outcome/placesToLook';
import { orTell, unconfirmed } from '@/sdui/kit/tellFailure';
import { loadMandates, type Mandate, mandates } from './mandates';

declare module '@/core/layout' {
  interface HookAttributes {
    /** On the button that sets up a mandate: the page that follows each result of the bank's page. */
    extraData?: readonly AnyRecord[];
    /** Further parameters for the bank's page. */
    extraParams?: AnyRecord;
  }
}

/** What the pages that set up a mandate are opened with. */
export interface SetupParams extends AnyRecord {
  /** The page from which the user has come. */
  calledFrom?: string;
  mandateRequestCardData?: Mandate;
}

/** A mandate that is set up from this page belongs to an order that is being paid. */
const PAYMENT = 'MUTUAL_FUNDS_PAYMENT_MODE_SCREEN';
export const isForOrder = ({ calledFrom }: SetupParams) => calledFrom === PAYMENT;

/** The bank account that is to pay. */
export const accountFor = ({ mandateRequestCardData }: SetupParams) =>
  mandates()[0] ?? mandateRequestCardData;

/** The page on which the user allows the bank to pay. */
export interface BankPage {
  address: string;
  /** The address to which the bank's page leads at its end. */
  end: string;
  mandateId?: number;
}

export function bankPageIn(answer: unknown, mandateId?: number): BankPage | undefined {
  const address = readPath(answer, 'data.authorise_url');
  const end = readPath(answer, 'data.callback_url');
  return address && end ? { address: String(address), end: String(end), mandateId } : undefined;
}

/** The parameters of a page that sets up a mandate, and its button, whose layout also names the pages that follow. */
export interface Setup {
  params: SetupParams;
  button: LayoutNode | undefined;
}

type Step = 'setupAutopayClicked' | 'mandateIDcreationTriggered' | 'autopaySubmittedBE';

/** Logs a step under the name that the page gives it. */
function logStep(step: Step, { params, button }: Setup, more?: AnyRecord) {
  logRecord(readPath(button?.attributes?.logServiceEvent, step), {
    assetClass: 'Mutual Funds',
    limit: accountFor(params)?.mandate_limit,
    calledFrom: params.calledFrom,
    ...more,
  });
}

export const logPress = (setup: Setup) =>
  logStep('setupAutopayClicked', setup, {
    path: isForOrder(setup.params) ? 'payments enable autopay' : 'profile enable autopay',
  });

const notCreated = {
  refused: 'Something went wrong while creating mandate. Please try again later.',
  unconfirmed: unconfirmed(placesToLook.mandates.words),
  done: 'Your autopay is prepared, and needs the consent of your bank',
};
// asking for the bank's page once more does no harm, whatever became of the first request
const NOT_AUTHORISED = 'Authorise mandate failed! Please try again.';
const notAuthorised = {
  refused: NOT_AUTHORISED,
  unconfirmed: NOT_AUTHORISED,
  done: 'Your bank is ready now. Please try again',
};

/** Creates a mandate, and answers with its id. It has no effect until the user has authorised it. */
export async function createMandate(setup: Setup): Promise<number> {
  const create = async () => {
    // a browser may open the app here, before the accounts are known
    if (!accountFor(setup.params)) await loadMandates();
    const bank_number = parseAmount(accountFor(setup.params)?.bank_number);
    if (bank_number === undefined)
      throw new Refused('Unable to process your request. Please contact support.');
    const answer = await send(MF_CREATE_MANDATE, { bank_number });
    const id = Number(readPath(answer, 'data.id'));
    if (!(id > 0)) throw refusalIn(answer) ?? new Unconfirmed('the new mandate has no id');
    void attempt(loadMandates);
    return id;
  };
  return orTell(create, notCreated).finally(() => logStep('mandateIDcreationTriggered', setup));
}

/** Asks for the page on which the user authorises a mandate. */
export function authorise(mandateId: number, setup: Setup): Promise<BankPage> {
  const ask = async () => {
    const answer = await send(MF_AUTHORIZE_MANDATE, { mandate_id: mandateId });
    const page = bankPageIn(answer, mandateId);
    if (!page) throw refusalIn(answer) ?? new Unconfirmed('there is no page to authorise the mandate on');
    return page;
  };
  return orTell(ask, notAuthorised).finally(() => logStep('autopaySubmittedBE', setup));
}

const BUTTON = 'setupAutopayButton_main';

export const setupButton = (nodes: readonly LayoutNode[] = []): LayoutNode | undefined =>
  nodes.find(({ componentIdentifier }) => componentIdentifier === BUTTON);

export function openBankPage({ address, end, mandateId }: BankPage, { button }: Setup) {
  const { extraData, extraParams, actions } = button?.attributes ?? {};
  const { injectedJavascript, ...others } = isRecord(extraParams) ? extraParams : {};
  navigate('GENERIC_PAYMENT_GATEWAY', {
    paymentURL: address,
    gatewayTheme: 'light',
    callbackURL: end,
    onFeedbackData: (extraData ?? actions?.onClick?.extraData ?? []) as readonly AnyRecord[],
    injectedJavaScript: injectedJavascript as string | undefined,
    ...others,
    mandate_id: mandateId,
  });
}
