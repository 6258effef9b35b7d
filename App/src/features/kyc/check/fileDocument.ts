import { own } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { isSuccess, type RestEnvelope } from '@/data/rest/envelope';
import { put } from '@/data/store/put';
import { kycRequest } from '@/features/shared/identity/requests';
import { tellEnd } from '@/sdui/kit/tellFailure';

/** The check that a picture goes through, by what the document is to prove. */
const checks = {
  IDENTITY: { name: 'Identity', path: 'initiate_identity_kyc_for_user' },
  PAN: { name: 'PAN', path: 'initiate_kyc' },
} as const;

const tell = ({ msg }: RestEnvelope) => tellEnd('error', msg || 'Something went wrong, please try again.');

async function check(check_type: string) {
  const { name, path } = own(checks, check_type) ?? {};
  if (!path) return;
  logService({ name: `${name} Attempted` });
  const answer = await kycRequest('POST', path, { check_type });
  if (isSuccess(answer)) return logService({ name: `${name} Upload Success` });
  logService({ name: `${name} Upload Failed`, allProperties: { reason: answer.msg } });
  tell(answer);
}

/** Sends the picture of a document, and has it checked. The list of steps then loads again, even after a failure. */
export async function fileDocument(check_type: string, document_data: string) {
  const answer = await kycRequest('POST', 'add_user_document', { check_type, document_data });
  if (isSuccess(answer)) await check(check_type);
  else tell(answer);
  put('kyc', { kycStepDone: true });
}
