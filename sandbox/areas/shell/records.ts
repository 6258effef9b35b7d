import type { Account } from '../../world/accounts';
import { identityOf, type Progress } from '../../world/identity';
import { balanceOf } from '../../world/wallet';

// What the backend knows about a user. Each service that the app asks has its own names and words for it.

const WORDS = {
  NOT_STARTED: 'NOT_STARTED',
  PROCESSING: 'PROCESSING',
  PASS: 'COMPLETED',
  FAIL: 'FAILED',
} as const satisfies Record<Progress, string>;
/** The registrar of the funds has another word for what is under way. */
const fundWord = (step: Progress) => (step === 'PROCESSING' ? 'IN_PROCESS' : WORDS[step]);

/** How far the identity check is. */
export function progressOf(account: Account) {
  const { basic, express, pan, document } = identityOf(account);
  return {
    basic_kyc_status: basic,
    express_kyc_status: express,
    pan_kyc_status: pan,
    identity_kyc_status: document,
    email: account.email,
  };
}

export function profileOf(account: Account) {
  const { id, uuid, phone, firstName, fullName, email } = account;
  const { email: _, ...progress } = progressOf(account);
  const identity = identityOf(account);
  const { isRecheckDue, state } = identity;
  return {
    id,
    user_uuid: uuid,
    phone_number: `+91${phone}`,
    first_name: firstName,
    last_name: fullName.slice(firstName.length).trim(),
    full_name: fullName,
    dob: identity.birthday,
    email,
    ...progress,
    is_kyc_complete: identity.check === 'PASS',
    is_kyc_expired: isRecheckDue,
    is_rekyc_enabled: isRecheckDue,
    is_lm_pan_mismatch: identity.hasPanMismatch,
    is_pmla_done: identity.hasDeclared,
    is_verified_email: identity.hasConfirmedEmail,
    is_verified_state_available: state !== '',
    verified_state: state,
    deposit_exists: balanceOf(account, 'inr') > 0,
    additional_data: { activeKycFlow: identity.flow },
  };
}

/** The bank account, as the service for coins keeps it; an empty record where there is none. */
export function bankRecordOf(account: Account) {
  const { bank } = identityOf(account);
  return bank
    ? {
        account_number: bank.accountNumber,
        ifsc_code: bank.ifscCode,
        account_type: bank.accountType,
        bank_name: bank.bankName,
        user_bank_account_uuid: `${account.uuid}-bank`,
        verification_status: WORDS[bank.check],
        additional_data: bank.flaw ? { addition_failure_reason: { description: bank.flaw } } : {},
      }
    : {};
}

/** The user's bank account, in the fields that the app's store has for it. */
export function bankDetailsOf(account: Account) {
  const record = bankRecordOf(account);
  return {
    bankAccount: {
      accountNumber: record.account_number,
      ifscCode: record.ifsc_code,
      accountType: record.account_type,
      bankName: record.bank_name,
      userBankAccountUUID: record.user_bank_account_uuid,
      bankVerificationStatus: record.verification_status,
      bankAdditionalData: record.additional_data,
    },
    isBankAccountVerified: identityOf(account).bank?.check === 'PASS',
  };
}

/** What the investment service knows about a user. */
export function personOf(account: Account) {
  const { panNumber, birthday, basic, hasConfirmedEmail } = identityOf(account);
  return {
    pan: panNumber,
    full_name: account.fullName,
    dob: birthday,
    email: account.email,
    is_email_verified: hasConfirmedEmail,
    lm_basic_kyc_status: basic,
  };
}

/** The investment service's record of the bank account. */
export function investorBankOf(account: Account) {
  const { bank } = identityOf(account);
  return bank
    ? {
        bank_account_number: bank.accountNumber,
        ifsc_code: bank.ifscCode,
        account_type: bank.accountType,
        bank_name: bank.bankName,
        status: WORDS[bank.check],
      }
    : {};
}

/** How far the account for mutual funds is. */
export function fundAccountOf(account: Account) {
  const { check, funds } = identityOf(account);
  const steps = {
    // the only service that says "COMPLETE", not "COMPLETED"
    express_kyc_status: check === 'PASS' ? 'COMPLETE' : fundWord(check),
    profile_details: fundWord(funds.details),
    nomination_details: fundWord(funds.nominee),
    bank_details: fundWord(funds.bank),
    mf_workflow_status: fundWord(funds.signature),
  };
  const isOpen = funds.signature === 'PASS' && !funds.isBlocked;
  return {
    investorDetails: { is_kyc_complete: isOpen, is_ready_for_trade: isOpen },
    kycDetails: {
      ...steps,
      kra_status: funds.isBlocked ? 'BLOCKED' : isOpen ? 'COMPLETED' : '',
      mf_journey_started: funds.details !== 'NOT_STARTED',
      mfStatusValues: JSON.stringify(steps),
    },
  };
}
