import { leaveFlow } from '@/core/navigation/flow';
import { navigate } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import type { AnyRecord } from '@/core/records';
import { WITHDRAWAL_RESULT } from '@/data/catalogue/pages';
import { send } from '@/data/graphql/send';
import { holdingsHaveChanged } from '@/features/shared/balances/holdings';
import { type About, tellElsewhere } from './OutcomePage';
import { placesToLook } from './placesToLook';

interface Wanted {
  asset: 'MUTUAL_FUNDS' | 'USST';
  /** The parameters for the backend, in addition to the asset class. */
  params: AnyRecord;
  /** The `useFlow` name of the pages on which the user has entered and confirmed the withdrawal. */
  flow: string;
}

export interface Withdrawal extends Wanted {
  about: About;
  /** The backend's page about the result. */
  page: Promise<unknown>;
}

declare module '@/core/navigation/ticket' {
  interface Tickets {
    withdrawal: Withdrawal;
  }
}

/** Carries out a withdrawal that the user has confirmed, once, and shows how it went. */
export function withdrawByPage(wanted: Wanted): void {
  const { asset, params, flow } = wanted;
  const about: About = {
    name: 'withdrawal',
    nothing: 'Nothing was withdrawn',
    place: asset === 'MUTUAL_FUNDS' ? placesToLook.fundWithdrawals : placesToLook.dollars,
    leave: () => leaveFlow(flow),
  };
  const page = send(
    WITHDRAWAL_RESULT,
    { pageName: 'success', params: { amount: '', ...params, asset, flowType: 'withdraw' } },
    { tenant: asset === 'MUTUAL_FUNDS' ? asset : 'CRYPTO' },
  );
  navigate('SUCCESS', { asset, flowType: 'withdraw', ...ticket('withdrawal', { ...wanted, about, page }) });
  tellElsewhere(page, about);
  const changed = () => holdingsHaveChanged(asset);
  page.then(changed, changed);
}
