import { type Account, perAccount } from './accounts';
import { type Identity, identityOf, type Progress } from './identity';

/** The end of a check that a service has made of the user. */
export interface CheckEnd {
  check: 'identity' | 'bank' | 'usStocks' | 'shares' | 'funds';
  result: Progress;
  /** In milliseconds. */
  at: number;
}

const resultsOf = ({ check, bank, usStocks, shares, funds }: Identity) => ({
  identity: check,
  bank: bank?.check,
  usStocks,
  shares,
  funds: funds.isBlocked ? undefined : funds.signature,
});

export const checkEndsOf = perAccount((): CheckEnd[] => []);

/** Writes what a service has found out about the user. The checks that end by it keep the time. */
export function learn(account: Account, found: Partial<Identity>): void {
  const identity = identityOf(account);
  const before = resultsOf(identity);
  Object.assign(identity, found);
  const after = resultsOf(identity);
  for (const check of Object.keys(after) as CheckEnd['check'][]) {
    const result = after[check];
    if (result !== before[check] && (result === 'PASS' || result === 'FAIL'))
      checkEndsOf(account).push({ check, result, at: Date.now() });
  }
}
