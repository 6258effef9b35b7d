/*
 * Answers the requests by which a user proves a sensitive step with a PIN or an OTP. An init route
 * or operation opens a check on the account with beginCheck, and next turns that check into the
 * answer the app shows. The verify routes then feed the user's code into the one shared verify
 * function, and steps such as a fund order or a new PIN spend the check with spendCheck before
 * they change anything. The check lives on the account between requests, so the id handed out at
 * init has to come back with each later call.
 */
import { randomUUID } from 'node:crypto';
import { type Answer, type Area, type Caller, Refusal, signedIn } from '../../server/area';
import { type Account, TRIES } from '../../world/accounts';
import { addBankAccount, type SentAccount } from '../../world/bankAccounts';
import { beginCheck, type Channel, findCheck, spendCheck, tryCode, wrongCode } from '../../world/checks';
import { ordersOf } from '../../world/orders';
import { makeToken, readToken } from '../../world/tokens';
import { type FundDeal, fundConsent, release, toAddBank, toInvest } from './consents';
import { guarded, next } from './guarded';
import { ordersToConfirm } from './stepUpPages';

/** A check comes with the access token, or with the refresh token when the user cannot unlock. */
function userOf({ account, world, headers }: Caller): Account {
  // The refresh token is read from its own header, and a missing header is read as an empty text
  // instead of the word undefined.
  const id = readToken('REFRESH', String(headers['x-auth-key'] ?? ''));
  // An account already on the caller wins. The id from the refresh token is looked up only when
  // there is none, which is how a user who forgot the PIN still gets through.
  const found = account ?? world.accounts.find((each) => each.documentId === id);
  if (!found) throw new Refusal(401, 'no valid token');
  return found;
}

/**
 * Shared by the three verify routes, which differ only in what they call the fields of the proof.
 */
function verify(caller: Caller, id?: string, channel?: Channel, code?: string) {
  const account = userOf(caller);
  const check = findCheck(account, id);
  const left = tryCode(account, check, channel, code);
  // tryCode gives undefined for a right code and otherwise the number of tries left. The
  // comparison has to be with undefined, because 0 tries left is falsy too and must not count as
  // success.
  if (left === undefined) return { success: true, data: next(check, account) };

  // Any channel other than PIN, a missing one included, is worded as an OTP.
  const name = channel === 'PIN' ? 'PIN' : 'OTP';
  const msg = wrongCode(name, left);
  const tries = { remaining_validation_count: left };
  // With no tries left the answer is an error. With some left, the request itself succeeds and the
  // failure sits inside data: a wrong PIN with 2 left gives invalid_pin and a
  // remaining_validation_count of 2.
  if (!left) throw new Refusal(400, msg, { code: 'retry_limit_exceeded', data: tries });
  return {
    success: true,
    data: { success: false, code: `invalid_${name.toLowerCase()}`, msg, ...tries },
  };
}

/** A new OTP brings new tries. */
const resend: Answer = ({ secure_action_id }: { secure_action_id?: string }, caller) => {
  // The OTP count sits on the check and the PIN count on the account, so this leaves the PIN tries
  // as they were.
  findCheck(userOf(caller), secure_action_id).otpTries = TRIES;
  return { success: true, data: { secure_action_id } };
};

type Wanted = { use_case?: string; use_case_data?: { withdrawal_uuid?: string } };
type Proof = { secure_action_id?: string; verification_entity?: Channel; verification_code?: string };
/**
 * The same proof as above, but the fund service calls the id secure_action_uuid and the code
 * verification_data.
 */
type FundProof = { secure_action_uuid?: string; verification_entity?: Channel; verification_data?: string };

const verifyDefault: Answer = (proof: Proof, caller) =>
  verify(caller, proof.secure_action_id, proof.verification_entity, proof.verification_code);

type Consenting = { params?: FundDeal & { consentPage?: string } };

/** Asks the user for the PIN or an OTP again, before something that nobody else may do in their name. */
export const stepUp: Area = {
  operations: {
    // consentPage is taken out first, so that deal holds just the remaining fields. Missing params
    // count as an empty object.
    getMFSecureActionTextData: ({ params: { consentPage = '', ...deal } = {} }: Consenting, caller) => ({
      data: fundConsent(consentPage, deal, signedIn(caller)),
    }),

    // after this check the app itself sends the order
    beginFundOrder: (_, caller) =>
      guarded(caller, {
        useCase: 'MUTUAL_FUND_TRADE',
        texts: toInvest({ scheme: 'NIFTY50', amount: 5000, trade_type: 'SIP' }),
        // Hands the app a call to placeFundOrder that carries the check, which that operation then
        // spends.
        final: (check) => ({
          verifySuccessAction: {
            action: 'callAPI',
            params: {
              params: { queries: [{ name: 'placeFundOrder', type: 'mutation', variables: { check } }] },
            },
          },
        }),
      }),
    placeFundOrder: ({ params = {} }: { params?: { check?: string } }, caller) => {
      const account = signedIn(caller);
      // Has to come before the order is added. Its result is not used, so only a throw from it
      // keeps the order from being placed.
      spendCheck(account, params.check, 'MUTUAL_FUND_TRADE');
      const id = randomUUID();
      // New orders go to the front of the list. The fund and amount are fixed here and have to
      // agree with the texts given to toInvest above.
      ordersOf(account).unshift({
        id,
        kind: 'FUNDS',
        title: 'Nifty 50 index fund',
        amount: '₹5,000',
        words: 'Your monthly investment of ₹5,000 is set up.',
        isOpen: true,
      });
      // The receipt page gets the id of the order just added, so the id is made once and used in
      // both places.
      const callbackParams = { page: 'DYNAMIC', params: { page: 'RECEIPT', order: id } };
      return { callback: { functionName: 'goToPage', callbackParams } };
    },
  },
  pages: { STEP_UP: ordersToConfirm },
  rest: {
    'POST /api/v2/secure-action/init': ({ use_case = '', use_case_data = {} }: Wanted, caller) => {
      // userOf instead of signedIn, because a check may have to begin with nothing but the refresh
      // token.
      const account = userOf(caller);
      const check = beginCheck(account, use_case);
      const { withdrawal_uuid: id } = use_case_data;
      // What release gives for this withdrawal is merged into the check before next builds the
      // answer from it. The id is undefined for uses that are no withdrawal.
      Object.assign(check, release(account, id));
      return { status: 'success', data: next(check, account) };
    },
    'POST /api/v1/secure-action/verify': verifyDefault,
    'POST /api/v1/secure-action/reinit': resend,

    'POST /identity/lumeth/api/v1/lm-proxy/bank_account/init': (sent: SentAccount, caller) => {
      const account = signedIn(caller);
      const check = beginCheck(account, 'BANK_ACCOUNT_ADD', sent.bank_account_number);
      // The bank account is not added here. carryOut keeps the account and the sent details for
      // later, and has to be on the check before the answer goes out.
      Object.assign(check, { carryOut: () => addBankAccount(account, sent), texts: toAddBank(sent) });
      return { success: true, data: next(check, account) };
    },
    'POST /identity/lumeth/api/v1/lm-proxy/bank_account/verify': verifyDefault,

    // this service has names of its own for the id and the texts
    'POST /mf/api/v1/secure-action/init': (_, caller) => {
      const account = signedIn(caller);
      // Takes out the two fields that need other names, so that the rest can be passed on
      // unchanged.
      const { secure_action_id, meta_data, ...data } = next(
        beginCheck(account, 'MUTUAL_FUND_TRADE'),
        account,
      );
      return { success: true, data: { ...data, secure_action_uuid: secure_action_id, metadata: meta_data } };
    },
    'POST /mf/api/v1/secure-action/verify': (proof: FundProof, caller) =>
      verify(caller, proof.secure_action_uuid, proof.verification_entity, proof.verification_data),
    'POST /mf/api/v1/secure-action/reinit': resend,

    'POST /api/v2/auth/update_pin': (
      { pin = '', secure_action_id }: { pin?: string; secure_action_id?: string },
      caller,
    ) => {
      const account = userOf(caller);
      // Tested before the check is spent, so a badly formed PIN does not use it up. The PIN stays
      // a text: 0123 passes with its zero, 123 does not.
      if (!/^\d{4}$/.test(pin)) throw new Refusal(400, 'A PIN has four digits');
      // The check must have been begun for RESET_PIN; one begun for another use is not what is
      // asked for here.
      spendCheck(account, secure_action_id, 'RESET_PIN');
      account.pin = pin;
      // A new PIN starts with full tries, or a user who had run out could not use it.
      account.pinTries = TRIES;
      const token = makeToken('ACCESS', account.documentId, caller.world.accessSeconds);
      const firestore_token = makeToken('TICKET', account.documentId, 3600);
      return {
        success: true,
        data: { token, firestore_identifier: account.documentId, firestore_token },
      };
    },
  },
};
