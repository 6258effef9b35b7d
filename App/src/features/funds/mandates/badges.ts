import { capitalise } from '@/core/capitalise';
import { type DataHook, withAttributes } from '@/core/layout';
import { own } from '@/core/records';
import type { RootState } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';

const badges: Readonly<Record<string, readonly [label: string, variant: string]>> = {
  CREATED: ['Initiated', 'new'],
  SUBMITTED: ['Submitted', 'new'],
  APPROVED: ['Approved', 'done'],
  REJECTED: ['Rejected', 'error'],
  CANCELLED: ['Cancelled', 'error'],
};

type User = RootState['user'];
type Badge = Readonly<Partial<Record<'badgeLabel' | 'badgeVariant', string>>>;

function mandateBadge({ bankMandateList: [current], mfUserProperties }: User): Badge {
  // analytics are told a status as soon as the mandates are known, also where there are none
  if (!mfUserProperties.MF_mandate_status) return {};
  const status = String(current?.mandate_status || 'Pending');
  const [badgeLabel, badgeVariant] = own(badges, status) ?? [capitalise(status), 'new'];
  return { badgeLabel, badgeVariant };
}

const riskBadge = (user: User): Badge => ({
  badgeLabel: user.riskProfileMutualFundsBadgeLabel,
  badgeVariant: user.riskProfileMutualFundsBadgeVariant,
});

/**
 * Adds a badge to a row of the profile page: the state of the mandate, or the risk profile. The row is hidden from
 * users who have no access to mutual funds.
 */
const withBadge =
  (badgeOf: (user: User) => Badge): DataHook =>
  (node) => {
    const badge = useStore(({ authReducer, user }) =>
      authReducer.authState.isMutualFundsEnabled ? badgeOf(user) : undefined,
    );
    return { itemData: badge ? withAttributes(node, badge) : null };
  };

export const useMandateBadge = withBadge(mandateBadge);
export const useRiskBadge = withBadge(riskBadge);
