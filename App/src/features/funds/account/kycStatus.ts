export type FundKycStatus = 'VERIFICATION_PENDING' | 'SUCCESS' | 'FAILED' | 'IN_PROGRESS' | 'NOT_STARTED';

interface Investor {
  is_kyc_complete?: boolean;
  is_ready_for_trade?: boolean;
}
interface FundKyc {
  /**
   * The status at the registration agency. If there is one, it decides whether the user has failed, and not the express
   * check.
   */
  kra_status?: string;
  express_kyc_status?: string;
}

const FAILED = ['PARTIAL', 'BLOCKED', 'FAILED', 'FAIL'];
const DONE = ['COMPLETE', 'COMPLETED'];

/** How far an investor may go with mutual funds. */
export function getMFKycStatus(investor?: Investor, kyc?: FundKyc): FundKycStatus {
  if (investor?.is_kyc_complete) return investor.is_ready_for_trade ? 'SUCCESS' : 'VERIFICATION_PENDING';
  const express = kyc?.express_kyc_status ?? '';
  if (FAILED.includes(kyc?.kra_status || express)) return 'FAILED';
  return DONE.includes(express) ? 'IN_PROGRESS' : 'NOT_STARTED';
}
