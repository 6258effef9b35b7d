import { type AnyRecord, isRecord } from '@/core/records';
import { USS_KYC_DATA } from '@/data/catalogue/stocks';
import { ask } from '@/data/graphql/ask';
import { refusalIn } from '@/data/graphql/outcomes';
import { verdictOf } from '@/data/verdict';
import { loadUsStockAccount } from '@/features/shared/user/usStockAccount';
import { log } from './log';

/** Texts that the backend has about the user. */
export type Known = Readonly<Partial<Record<string, string>>>;

/** What the backend has put together for the broker. */
async function prepare() {
  const answer = await ask(USS_KYC_DATA);
  if (verdictOf(answer) !== true) throw refusalIn(answer) ?? new Error('there is no record for the broker');
  const { missing_info, additional_data }: AnyRecord =
    isRecord(answer) && isRecord(answer.data) ? answer.data : {};
  const wanted = Array.isArray(missing_info) ? missing_info : [];
  return {
    /** What the broker still has to learn. */
    missing: ['address', 'pincode'].filter((each) => wanted.includes(each)),
    known: (isRecord(additional_data) ? additional_data : {}) as Known,
  };
}

const nothing = { missing: [], known: {} as Known };

/** How far the account is. Only whoever has none needs a declaration. */
export async function loadPreparation() {
  const { kycStatus } = await loadUsStockAccount();
  log('KYC declaration bottom sheet shown', { kycStatus });
  return { kycStatus, ...(kycStatus === 'NOT_STARTED' ? await prepare() : nothing) };
}
