import { compare, roundAmount } from '@/core/money/decimal';
import { readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { MF_EXIT_LOAD } from '@/data/catalogue/funds';
import { Unconfirmed } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { consent, sendConsents } from '@/features/funds/consents';
import { withdrawByPage } from '@/features/shared/outcome/withdrawByPage';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';
import { orTell, tellEnd } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';

export interface Redemption {
  /** The fund's symbol. */
  scheme: string;
  amount: number;
  isAll: boolean;
}

/** A withdrawal, in the backend's terms. */
const kind = { orderType: 'LUMPSUM', operation: 'SELL' } as const;

const UNKNOWN = 'We could not load the charges. Please try again';
const words = { refused: UNKNOWN, unconfirmed: UNKNOWN, done: 'You can withdraw now' };

/** The exit load: what the fund keeps of the money, in rupees. `undefined` if it keeps nothing. */
export const askExitLoad = ({ scheme, amount }: Redemption): Promise<string | undefined> =>
  orTell(async () => {
    const answer = await send(MF_EXIT_LOAD, { ...kind, scheme, amount });
    if (!readPath(answer, 'data')) throw new Unconfirmed('the answer has no exit load');
    const load = roundAmount(readPath(answer, 'data.exit_load_resp.exit_load') ?? 0, 2);
    return compare(load, 0) > 0 ? load : undefined;
  }, words);

async function agreeAndRedeem({ scheme, amount, isAll }: Redemption) {
  const pad = thisScreen();
  await orTell(async () => {
    const agreed = consent(11, 'Withdraw Order', [{ ...kind, isin: scheme, amount }]);
    const consent_ids = await sendConsents([agreed]);
    if (!pad.isInFront()) return tellEnd('error', 'You left the page, and nothing was withdrawn');
    const params = { ...kind, scheme, amount, redeem_all: isAll, consent_ids };
    return withdrawByPage({ asset: 'MUTUAL_FUNDS', params, flow: 'trade' });
  });
}

/**
 * Lets the user confirm that they sell units, and does so. `show` gets the progress in percent: 0 while nothing is
 * under way.
 */
export const redeem = (redemption: Redemption, show: (percent: number) => void) =>
  initSecureAction('MUTUAL_FUND_TRADE', undefined, {
    asset: 'MUTUAL_FUNDS',
    page: 'withdraw',
    // the page for the code tells what it releases
    params: { consentPage: 'TRADE_SELL', scheme: redemption.scheme, amount: redemption.amount },
    callbackAction: async () => {
      show(90);
      await attempt(() => agreeAndRedeem(redemption));
      show(0);
    },
  });
