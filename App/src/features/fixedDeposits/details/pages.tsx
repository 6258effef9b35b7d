import type { ScreenProps } from '@/core/navigation/routes';
import { type AnyRecord, isRecord } from '@/core/records';
import { ADD_DETAILS_FD, NOMINEE_DETAILS_FD } from '@/data/catalogue/fixedDeposits';
import { entries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { ServerPage } from '@/sdui/page/ServerPage';

declare module '@/core/navigation/routes' {
  interface Routes {
    FD_ADD_DETAILS: AnyRecord;
  }
}

const body = { shimmerType: 'manage_sip' } as const;

/** Adds the user's known bank account to the request, so that the page can offer it. */
function withAccount({ params }: AnyRecord) {
  const { lmUserInfo } = entries();
  const account = isRecord(lmUserInfo) && isRecord(lmUserInfo.bankDetails) ? lmUserInfo.bankDetails : {};
  const { bank_account_number, ifsc_code, account_type, bank_name } = account;
  return { params: { ...(params as AnyRecord), bank_account_number, ifsc_code, account_type, bank_name } };
}

/** The page with the form for what the issuer has to know about the depositor. */
export const ApplicantPage = ({ route: { params = {} } }: ScreenProps<'FD_ADD_DETAILS'>) => (
  <ServerPage
    request={{ document: ADD_DETAILS_FD, variables: { params }, complete: withAccount }}
    isWhole
    body={body}
  />
);

/** The page with the form for the nominee, who is to inherit the deposit. */
export function NomineePage() {
  const isRoutedFromProfile = useStore((_, entry) => entry('isRoutedFromProfile') === true);
  const request = { document: NOMINEE_DETAILS_FD, variables: { isRoutedFromProfile } };
  return <ServerPage request={request} isWhole body={body} />;
}
