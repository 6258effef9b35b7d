import { useEffect } from 'react';
import { navigate } from '@/core/navigation/navigation';
import { useOnReturn } from '@/core/react/focus';
import { useAnswer } from '@/core/react/useAnswer';
import { isRecord, readPath } from '@/core/records';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { GET_MUTUAL_FUND_BANK_DETAILS_DATA } from '@/data/catalogue/payments';
import { ask } from '@/data/graphql/ask';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { Skeleton } from '@/design-system/screens/Skeleton';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { ServerPage } from '@/sdui/page/ServerPage';
import { AccountNews } from './AccountNews';
import { AccountView } from './AccountView';
import type { AccountRecord, AccountWords } from './account';

/** The page for a user without such an account. It tells what they have to do first. */
const missing = {
  document: GET_LAYOUT,
  variables: { pageName: 'pendingKYCMutualFundBankDetails', params: { kycStatus: 'not completed' } },
  tenant: 'MUTUAL_FUNDS',
};

const FIXED = 'This account is verified, and cannot be changed here.';
const change = () => navigate('MF_BANK_DETAIL', { mode: 'edit' });

async function load() {
  const answer = await ask(GET_MUTUAL_FUND_BANK_DETAILS_DATA);
  if (!isRecord(answer)) throw new Error('the registrar does not tell the bank account');
  return answer;
}

/** The bank account from which the user pays for mutual funds. It is kept by the registrar of the funds. */
export function FundAccount({ words }: { words: AccountWords | undefined }) {
  const step = useStore(({ user }) => user.MFKYCData.mfStatusValues);
  const answer = useAnswer(`account ${step}`, load, { repeats: true });
  useOnReturn(answer.retry);
  const data = readPath(answer.value, 'mfBankData');
  const account = readPath(data, 'bank_account_details') as AccountRecord | undefined;
  useEffect(() => {
    const { account_number = '', ifsc_code = '', account_type = '' } = account ?? {};
    put('user', { MFBankDetails: { account_number, ifsc_code, account_type } });
  }, [account]);

  if (answer.value === undefined)
    return answer.hasFailed ? <LoadFailed onRetry={answer.retry} /> : <Skeleton type="manage_sip" />;
  if (!account?.account_number) return <ServerPage request={missing} isPart />;
  const isFixed = readPath(data, 'is_bank_account_verified') === true;
  return (
    <AccountView account={account} words={words} onEdit={change} isFixed={isFixed}>
      <AccountNews account={account} words={isFixed ? FIXED : undefined} />
    </AccountView>
  );
}
