import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useSeen } from '@/core/react/focus';
import { useStore } from '@/data/store/useStore';
import { ScreenContext } from '@/sdui/core/nodeContext';

/**
 * Calls `tell` when the open wallet may have a new entry: its balance has changed, a deposit has moved on, or a payment
 * has led here again.
 */
export function useWalletChange(balance: string | undefined, tell: () => unknown) {
  const deposit = useStore(({ upi }) => `${upi.depositId} ${upi.depositStatus}`);
  const { route } = useContext(ScreenContext);
  const isSeen = useSeen();
  const known = useRef({ balance, deposit, route });
  const look = useEffectEvent(() => {
    const before = known.current;
    known.current = { balance: balance ?? before.balance, deposit, route };
    const hasMoved = before.balance !== undefined && before.balance !== known.current.balance;
    if (hasMoved || before.deposit !== deposit || before.route !== route) tell();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may be news
  useEffect(() => {
    if (isSeen) look();
  }, [isSeen, balance, deposit, route]);
}
