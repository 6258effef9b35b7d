import { readDate } from '@/core/dates';
import { textOf } from '@/core/expressions/values';
import { useOnReturn } from '@/core/react/focus';
import { useAnswer } from '@/core/react/useAnswer';
import { isRecord, recordsIn } from '@/core/records';
import { GET_CRYPTO_WALLET } from '@/data/catalogue/trading';
import { ask } from '@/data/graphql/ask';

/** A wallet outside of the app, to which the user can send coins of one kind. */
export interface WalletAddress {
  /** The name that the user has given it. */
  user_label: string;
  address: string;
  /** Tells the addresses apart: not every backend sends an `id`, too. */
  crypto_withdraw_address_uuid: string;
  /** From then on coins can be sent there. */
  activated_at?: string;
  min_withdrawable_amount?: number | string;
  max_withdrawable_amount?: number | string;
  withdrawal_fee?: number | string;
  coin_qty_precision?: number;
}

const activation = ({ activated_at }: WalletAddress) => readDate(activated_at ?? '').valueOf();
export const isPending = (address: WalletAddress) => activation(address) > Date.now();

async function load(currency: string): Promise<readonly WalletAddress[]> {
  const answer = await ask(GET_CRYPTO_WALLET, { currency });
  if (!isRecord(answer) || answer.success === false) throw new Error('no addresses came');
  return recordsIn<WalletAddress>(answer.data)
    .map((each) => ({ ...each, user_label: textOf(each.user_label ?? '') }))
    .sort((a, b) => activation(a) - activation(b) || 0);
}

/** The user's addresses for a coin, the oldest first. */
export function useAddresses(currency: string) {
  const answer = useAnswer(currency, () => load(currency), { repeats: true });
  useOnReturn(answer.retry);
  return { ...answer, reload: answer.retry };
}
