import { type Area, type Caller, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { changes } from '../../world/feed';
import { settle, tradeCount } from '../../world/orders';
import { settlePayments } from '../../world/payments';
import { walletOf } from '../../world/wallet';
import {
  bankDetailsOf,
  bankRecordOf,
  fundAccountOf,
  investorBankOf,
  personOf,
  profileOf,
  progressOf,
} from './records';

/** All data about the user that the app loads at its start. */
function userData(account: Account) {
  const userInfo = profileOf(account);
  return {
    kycProgressInfo: progressOf(account),
    userInfo,
    userBankDetails: bankDetailsOf(account),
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
    settlePayments(account);
    return { wallet: walletOf(account) };
  };
  const wallets = changes(wallet, ended);
  await wallets.next();
  for await (const _ of wallets)
    yield { changes: { updatedAt_user_usecase_table_firestore: Date.now(), usecase: 'TRADE' } };
}

/** The data about the user that all areas of the app share. The app keeps following them. */
export const user: Area = {
  operations: {
    getUserUnificationInitialData: (_, caller) => userData(signedIn(caller)),
    getUserUsecaseData: () => ({ componentStateData: {} }),
    userKycData: (_, caller) => profileOf(signedIn(caller)),
    getUserBankDetails: (_, caller) => ({ data: bankRecordOf(signedIn(caller)) }),
    getLmUserDetails: (_, caller) => {
      const account = signedIn(caller);
      return { data: { 'user-details': personOf(account), 'bank-details': investorBankOf(account) } };
    },
    getAssetSpecificLmUserDetails: (_, caller) => ({ data: personOf(signedIn(caller)) }),
    getMFInvestorAndKYCData: (_, caller) => fundAccountOf(signedIn(caller)),
  },
  feeds: { subscribeToUsersTable: userRow, subscribeToUsersUseCaseCaseTable: trades },
  rest: {
    'GET /api/v1/kyc/kyc_progress_status': (_, caller) => ({
      success: true,
      data: progressOf(signedIn(caller)),
    }),
    'GET /api/v1/custody-wallet-user/get-user-info': (_, caller) => {
      const account = signedIn(caller);
      return { success: true, data: { user_uuid: account.uuid, total_trades_count: tradeCount(account) } };
    },
  },
};
