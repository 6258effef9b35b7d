import { useStore } from '@/data/store/useStore';

/**
 * How far the user is with proving who they are. Pages that lead to money depend on it: each step brings another page.
 */
export const useIdentityProgress = () =>
  useStore(({ user }, entry) => ({
    isVerified: entry('userInfo.is_kyc_complete'),
    isExpired: entry('userInfo.is_kyc_expired'),
    hasBankAccount: user.isBankAccountVerified,
    hasDeclared: entry('userInfo.is_pmla_done'),
    hasEmail: entry('userInfo.is_verified_email'),
  }));
