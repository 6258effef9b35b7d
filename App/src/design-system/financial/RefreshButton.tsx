/*
 * Draws a refresh icon and passes a growing count of turns to the wrapper around it while
 * isLoading holds. An effect starts a timer when loading begins, and its cleanup stops the timer
 * when loading ends or the button goes away.
 */
import { useEffect, useState } from 'react';
import { Icon } from '@/design-system/basics/Icon';
import { widget } from '@/design-system/frame/widget';
import type { IconName, Size } from '@/design-system/theme/vocabulary';
import { oneMore, Turning } from './kit/Turning';

export interface RefreshButtonProps {
  icon?: IconName;
  /** Address of an icon; wins over a name. */
  iconSrc?: string;
  size?: Size;
  addHitSlop?: boolean;
  /**
   * Called without the press event. While loading the icon gets no handler at all.
   */
  onClick?: () => unknown;
}

/**
 * Milliseconds, used both as the timer's step and as the length of one turn, so that each turn
 * ends as the next begins.
 */
const TURN = 800;

/** Turns while it loads, and takes no presses then. */
export const RefreshButton = widget<RefreshButtonProps>(
  'RefreshButton',
  {},
  ({
    icon = 'refresh_black',
    iconSrc,
    size,
    addHitSlop,
    isLoading,
    onClick,
    accessibilityLabel = 'Refresh',
  }) => {
    const [turns, turn] = useState(0);
    useEffect(() => {
      if (!isLoading) return undefined;
      // The timer hands oneMore to turn on each tick, so the effect needs no current count and
      // depends on isLoading alone.
      const timer = setInterval(turn, TURN, oneMore);
      return () => clearInterval(timer);
    }, [isLoading]);
    return (
      <Turning turns={turns} duration={TURN}>
        <Icon
          name={icon}
          src={iconSrc}
          size={size}
          isPadding={addHitSlop}
          accessibilityLabel={accessibilityLabel}
          onClick={isLoading ? undefined : onClick && (() => onClick())}
        />
      </Turning>
    );
  },
);
