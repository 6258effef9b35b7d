import { useEffect, useEffectEvent, useState } from 'react';
import { navigate } from '@/core/navigation/navigation';
import { useFocused } from '@/core/react/focus';
import { useCountdown } from '@/core/react/useCountdown';
import { logService } from '@/core/telemetry/log';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { useUpiEnd } from './upiDepositEnd';

export interface CountdownProps extends Pick<TextProps, 'color' | 'weight' | 'variant'> {
  /** Seconds. */
  upiLoaderTime?: number;
  /** The page that shows how the payment has ended. */
  screenRoute?: string;
}

/**
 * Counts down while the app waits for the end of a payment. The next page opens when the end is known or the time is
 * up.
 */
export const Countdown = widget<CountdownProps>(
  'UpiDepositLoaderComp',
  { kinds: { upiLoaderTime: 'number' } },
  ({ upiLoaderTime = 60, screenRoute = 'UPIDEPOSITSTATUS', ...look }) => {
    const [deadline] = useState(() => Date.now() + upiLoaderTime * 1000);
    const seconds = useCountdown(deadline, () => logService({ name: 'INTENT UPI FLOW: timeout' }));
    const isOver = useUpiEnd() !== undefined || seconds === 0;
    const isFocused = useFocused();
    const lead = useEffectEvent(() => navigate(screenRoute));
    useEffect(() => {
      if (isOver && isFocused) lead();
    }, [isOver, isFocused]);
    return <Text {...look}>{seconds}</Text>;
  },
);
