import { type Area, type Caller, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { changes } from '../../world/feed';
import { identityOf } from '../../world/identity';
import { settle } from '../../world/orders';
import { residenceOf } from '../../world/residence';
import { walletOf } from '../../world/wallet';
import { bankDetails } from '../payments/bankAccount';

function profile(account: Account) {
  const { id, uuid, phone, firstName, fullName, email } = account;
  const { check, isRecheckDue, hasDeclared, hasConfirmedEmail } = identityOf(account);
  const { state } = residenceOf(account);
  return {
    id,
    user_uuid: uuid,
    phone_number: `+91${phone}`,
    first_name: firstName,
    full_name: fullName,
    email,
    is_kyc_complete: check === 'PASS',
    is_kyc_expired: isRecheckDue,
    is_rekyc_enabled: isRecheckDue,
    is_pmla_done: hasDeclared,
    is_verified_email: hasConfirmedEmail,
    is_verified_state_available: state !== '',
    verified_state: state,
  };
}

function userData(account: Account) {
  const userInfo = profile(account);
  return {
    kycProgressInfo: {},
    userInfo,
    userBankDetails: bankDetails(account),
    componentStateData: { userInfo, is_kyced_user_main: userInfo.is_kyc_complete },
  };
}

/** The user's row of the users table, at once and whenever it changes. */
async function* userRow({ userId }: { userId?: string }, { world }: Caller, ended: AbortSignal) {
  const account = world.accounts.find((each) => each.documentId === userId);
  if (!account) return;
  for await (const { cachedUserData } of changes(() => ({ cachedUserData: userData(account) }), ended))
    yield { changes: { updatedAt_user_table_firestore: Date.now(), cachedUserData } };
}

/** Tells that the user has traded, whenever the wallet changes. */
async function* trades({ userId }: { userId?: string }, { world }: Caller, ended: AbortSignal) {
  const account = world.accounts.find((each) => each.documentId === userId);
  if (!account) return;
  const wallet = () => {
    settle(account);
    return { wallet: walletOf(account) };
  };
  const wallets = changes(wallet, ended);
  await wallets.next();
  for await (const _ of wallets)
    yield { changes: { updatedAt_user_usecase_table_firestore: Date.now(), usecase: 'TRADE' } };
}

/** What the app knows of its user, for all areas together, and keeps following. */
export const user: Area = {
  operations: {
    getUserUnificationInitialData: (_, caller) => userData(signedIn(caller)),
    getUserUsecaseData: () => ({ componentStateData: {} }),
  },
  feeds: { subscribeToUsersTable: userRow, subscribeToUsersUseCaseCaseTable: trades },
  rest: {
    'GET /api/v1/custody-wallet-user/get-user-info': (_, caller) => ({
      success: true,
      data: { user_uuid: signedIn(caller).uuid, total_trades_count: 0 },
    }),
  },
};
