import { capitalise } from '@/core/capitalise';
import { type AnyRecord, recordsIn } from '@/core/records';
import { LIST_MANDATES } from '@/data/catalogue/funds';
import { ask } from '@/data/graphql/ask';
import { mergeField, put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { loadInvestor, mayInvest } from '@/features/funds/account/investor';

/**
 * The user's permission for their bank to pay the instalments of their plans. The backend lists one for each bank
 * account.
 */
export interface Mandate extends AnyRecord {
  /** 0 until one is created for the account. */
  mandate_id?: number;
  /** "CREATED", "SUBMITTED", "APPROVED", "REJECTED" or "CANCELLED". */
  mandate_status?: string;
  /** The backend's number of the bank account. */
  bank_number?: number;
  /** In rupees, for each instalment. */
  mandate_limit?: number;
}

const user = () => store.getState().user;

/** The user's mandates, the current one first. */
export const mandates = () => user().bankMandateList as readonly Mandate[];

const IN_FORCE = ['APPROVED', 'SUBMITTED'];

/** Whether a new plan can be paid by a mandate that is there already. */
export const canMandateBeAttached = (list = mandates()) =>
  list.some(({ mandate_status }) => IN_FORCE.includes(mandate_status ?? ''));

/** Whether a mandate was created, whatever its status. */
export const hasMandate = (list: readonly Mandate[]) =>
  list.some(({ mandate_id }) => String(mandate_id) !== '0');

/** The page on which a mandate is set up. The registrar and the exchange have one each. */
export const setupRoute = () =>
  user().mfPaymentRTARoute ? 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN_V2' : 'MUTUAL_FUNDS_AUTOPAY_SETUP_SCREEN';

/** The page on which a new plan gets its mandate. */
export const autopayRoute = () =>
  user().mfPaymentRTARoute && canMandateBeAttached() ? 'MUTUAL_FUNDS_CONFIRM_AUTOPAY_SCREEN' : setupRoute();

const tellAnalytics = (MF_mandate_status: string) =>
  mergeField('user', 'mfUserProperties', { MF_mandate_status });

/** Asks for the user's mandates. A user who may not invest yet has none, so the backend is not asked. */
export async function loadMandates(signal?: AbortSignal): Promise<readonly Mandate[]> {
  if (mayInvest() === undefined) await loadInvestor(signal);
  if (!mayInvest()) {
    tellAnalytics('NOT_CREATED');
    return [];
  }
  const list: readonly Mandate[] = recordsIn(await ask(LIST_MANDATES, {}, { signal }));
  tellAnalytics(capitalise(list[0]?.mandate_status || 'Pending'));
  put('user', { bankMandateList: list });
  return list;
}
