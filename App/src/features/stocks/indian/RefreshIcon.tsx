/*
 * Draws a pressable icon inside a turning wrapper and adds one turn to its count on each press
 * before it calls the caller's `onClick`.
 */
import { useState } from 'react';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { oneMore, Turning } from '@/design-system/financial/kit/Turning';
import { widget } from '@/design-system/frame/widget';

/** Turns with each press, while the page loads something again. */
export const RefreshIcon = widget<IconProps>('RefreshIcon', {}, ({ onClick, ...icon }) => {
  const [turns, turn] = useState(0);
  return (
    <Turning turns={turns} duration={600}>
      <Icon
        accessibilityLabel="Refresh"
        {...icon}
        onClick={() => {
          // The count only grows, and it does so without an `onClick` too.
          turn(oneMore);
          return onClick?.('');
        }}
      />
    </Turning>
  );
});
