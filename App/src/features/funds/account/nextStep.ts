import type { AnyRecord } from '@/core/records';

const steps = [
  ['profile_details', 'MF_ADDITIONAL_DETAILS'],
  ['nomination_details', 'MF_NOMINEE_ADD'],
  ['bank_details', 'MF_BANK_DETAIL'],
  ['mf_workflow_status', 'MF_SIGNATURE'],
] as const;

/**
 * The page of the first step that has not been started. `undefined` if there is none, or if the identity check is not
 * complete yet.
 */
export const nextStep = (status: Readonly<AnyRecord>) =>
  status.express_kyc_status === 'COMPLETE'
    ? steps.find(([step]) => status[step] === 'NOT_STARTED')?.[1]
    : undefined;
