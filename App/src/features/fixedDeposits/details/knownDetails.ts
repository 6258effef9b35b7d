import { readDate } from '@/core/dates';
import { type AnyRecord, isRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { GET_FD_KYC_STATUS, GET_FD_NOMINEE_AND_BANK_DATA } from '@/data/catalogue/fixedDeposits';
import { ask } from '@/data/graphql/ask';
import type { DepositOrder } from '@/data/store/depositOrder';
import { setEntries } from '@/data/store/entries';
import { addToOrder, currentOrder } from '@/features/fixedDeposits/booking/order';

/** The nominee whom the backend knows; an empty record where there is none. */
export function readNominee(data: unknown): DepositOrder['nominee_details'] {
  if (!isRecord(data) || !data.first_name) return {};
  const address = isRecord(data.address) ? data.address : {};
  const born = readDate(String(data.dob ?? ''));
  return {
    first_name: String(data.first_name),
    last_name: String(data.last_name ?? ''),
    dob: born.isValid() ? born.format('YYYY-MM-DD') : '',
    nominee_relationship: String(data.nominee_relationship ?? ''),
    address: {
      address_details: String(address.address_details ?? ''),
      pin_code: Number(address.pin_code) || 0,
    },
    guardian_details: {},
  };
}

/**
 * Fills a new order with the nominee and the bank account of the last one. What the user has entered meanwhile stays.
 */
export async function loadKnownDetails() {
  const before = currentOrder();
  const answer = await ask(GET_FD_NOMINEE_AND_BANK_DATA);
  if (!isRecord(answer)) return;
  const { nominee_details, account_details } = currentOrder();
  if (nominee_details === before.nominee_details) {
    const nominee = readNominee(answer.nomineeData);
    addToOrder({ nominee_details: nominee, skipped_nominee: !nominee.first_name });
  }
  if (account_details === before.account_details && isRecord(answer.bankDetails))
    addToOrder({ account_details: answer.bankDetails });
}

/** Loads the state of the user's identity check with the issuer, which the pages of a booking read from the store. */
export async function loadKycStatus(): Promise<AnyRecord> {
  const answer = await ask(GET_FD_KYC_STATUS);
  // the issuer has no status of a user who has not begun
  const status = isRecord(answer) ? answer : {};
  setEntries({ fixedDepositKycStatus: status });
  return status;
}

/** Loads what a booking needs to know of the user. */
export function prepareBooking() {
  void attempt(loadKnownDetails);
  void attempt(loadKycStatus);
}
