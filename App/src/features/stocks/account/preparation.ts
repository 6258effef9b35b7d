import { type AnyRecord, isRecord, mapRecord } from '@/core/records';
import { USS_KYC_DATA } from '@/data/catalogue/stocks';
import { ask } from '@/data/graphql/ask';
import { refusalIn } from '@/data/graphql/outcomes';
import { verdictOf } from '@/data/verdict';
import { loadUsStockAccount } from '@/features/shared/user/usStockAccount';
import { log } from './log';

/** Texts that the backend has about the user. */
export type Known = Readonly<Partial<Record<string, string>>>;

/** Loads what the backend has prepared for the broker. */
async function prepare() {
  const answer = await ask(USS_KYC_DATA);
  if (verdictOf(answer) !== true) throw refusalIn(answer) ?? new Error('there is no record for the broker');
  const { missing_info, additional_data }: AnyRecord =
    isRecord(answer) && isRecord(answer.data) ? answer.data : {};
  const wanted = Array.isArray(missing_info) ? missing_info : [];
  return {
    /** The parts of the address that the broker lacks. */
    missing: ['address', 'pincode'].filter((each) => wanted.includes(each)),
    known: mapRecord(additional_data, String) as Known,
  };
}

const nothing = { missing: [], known: {} as Known };

/** Loads the state of the account. Only a user without an account needs the data for a declaration. */
export async function loadPreparation() {
  const { kycStatus } = await loadUsStockAccount();
  log('KYC declaration bottom sheet shown', { kycStatus });
  return { kycStatus, ...(kycStatus === 'NOT_STARTED' ? await prepare() : nothing) };
}
