/*
 * Sends the requests of a step-up check: to begin it, to verify a typed code and to get another
 * OTP. The check itself, through its asset and use case, settles the service, the headers and the
 * names of the fields, so callers hand over only the check or the step. `readAnswer` and
 * `refusalWords` then hide the differences between the answers.
 */
import { calculatedENV } from '@/core/config/settings';
import { type AnyRecord, readPath } from '@/core/records';
import { type RestEnvelope, reasonOf } from '@/data/rest/envelope';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { asLockedUser, asUser } from '@/data/rest/tokenHeaders';
import type { Channel, Check, Step } from './check';

/**
 * `origin` is the name of a setting, which `calculatedENV` turns into the start of the URL for
 * each request.
 */
const services = {
  default: {
    origin: 'OV_CLIENT_API_URL',
    init: '/api/v2/secure-action/init',
    verify: '/api/v1/secure-action/verify',
  },
  bankAccounts: {
    origin: 'LM_CLIENT_API_URL',
    init: '/identity/lumeth/api/v1/lm-proxy/bank_account/init',
    verify: '/identity/lumeth/api/v1/lm-proxy/bank_account/verify',
  },
  funds: {
    origin: 'OV_MUTUAL_FUNDS_CLIENT_SECURE_ACTION_API_URL',
    init: '/mf/api/v1/secure-action/init',
    verify: '/mf/api/v1/secure-action/verify',
  },
} as const;

export const isFundCheck = ({ final }: Check) => final.asset === 'MUTUAL_FUNDS';

function post(check: Check, path: 'init' | 'verify', data: AnyRecord): Promise<RestEnvelope> {
  const isBankAccount = check.useCase === 'BANK_ACCOUNT_ADD';
  // The asset is looked at first, so a fund check goes to the funds service whatever its use case
  // is.
  const service = services[isFundCheck(check) ? 'funds' : isBankAccount ? 'bankAccounts' : 'default'];
  return fetchResponse({
    url: calculatedENV(service.origin) + service[path],
    method: 'POST',
    headers: {
      // a user who has forgotten the PIN cannot have unlocked the app
      ...(check.useCase === 'RESET_PIN' ? asLockedUser : asUser),
      tenant: isBankAccount ? 'lumeth' : '',
    },
    data,
  });
}

/**
 * The bank service takes the data as the whole body, such as `{ bank_account_number: '1230' }`.
 * The others get `{ use_case: 'WITHDRAWAL', use_case_data: { withdrawal_uuid: 'w1' } }`, without
 * `use_case_data` if there is no data.
 */
export function askForCheck(check: Check, data?: Readonly<AnyRecord>): Promise<RestEnvelope> {
  const { useCase } = check;
  if (useCase === 'BANK_ACCOUNT_ADD') return post(check, 'init', { ...data });
  return post(check, 'init', {
    use_case: useCase,
    ...(data && { use_case_data: data }),
    ...(isFundCheck(check) && { use_case_notification_data: {} }),
  });
}

export const sendCode = ({ check, id }: Step, channel: Channel, code: string): Promise<RestEnvelope> =>
  post(check, 'verify', {
    verification_entity: channel,
    ...(isFundCheck(check)
      ? { secure_action_uuid: id, verification_data: code }
      : { secure_action_id: id, verification_code: code }),
  });

/**
 * Does not go through `post`, as `services` has no path for this request. Bank account checks use
 * the default service here too.
 */
export function askForNewOtp({ check, id }: Step): Promise<RestEnvelope> {
  if (!isFundCheck(check))
    return fetchResponse({
      url: `${calculatedENV('OV_CLIENT_API_URL')}/api/v1/secure-action/reinit`,
      method: 'POST',
      headers: asLockedUser,
      data: { secure_action_id: id },
    });
  return fetchResponse({
    url: `${calculatedENV(services.funds.origin)}/mf/api/v1/secure-action/reinit`,
    method: 'POST',
    headers: asUser,
    data: {
      secure_action_id: id,
      secure_action_uuid: id,
      verification_entity: 'PHONE_OTP',
      entity_type: 'SMS',
    },
  });
}

/** Reads a field of an answer. Some services wrap their answer in `data`. */
export const readAnswer = (answer: unknown, field: string) =>
  readPath(answer, field) ?? readPath(answer, `data.${field}`);

/** The message for the user when the backend refuses a step of the check. */
export const refusalWords = (answer: RestEnvelope) =>
  reasonOf(answer) ?? 'Something went wrong, please try again.';
