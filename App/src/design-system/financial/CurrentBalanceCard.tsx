/*
 * Shows a wallet balance in one of two layouts. The plain one centres the amount above its
 * caption; the secondary one puts the caption first and can add a refresh icon, an info icon and a
 * row for the locked balance. Both amounts are formatted with the same currency. The only state is
 * the count of turns of the refresh icon, which lives in Refresh, so pressing it does not by
 * itself redraw the card.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { CardColour, CurrentBalanceCardVariant, IconName, Size } from '@/design-system/theme/vocabulary';
import { isGiven, isLong, money } from './kit/figures';
import { oneMore, Turning } from './kit/Turning';

/**
 * The refresh, info and locked balance properties take effect only in the secondary variant; the
 * plain one ignores them.
 */
export interface CurrentBalanceCardProps {
  /** The balance, with or without its currency. */
  balance?: string | number;
  currency?: string;
  label?: string;
  /** The primary variant only shows the balance, centred. */
  variant?: CurrentBalanceCardVariant;
  backgroundColor?: CardColour;
  lockedBalance?: string | number;
  showRefresh?: boolean;
  icon?: IconName;
  iconSize?: Size;
  /**
   * Without it the refresh icon is still drawn if `showRefresh` is set, but it can't be pressed
   * and doesn't turn.
   */
  onRefresh?: () => unknown;
  showInfo?: boolean;
  onInfoClick?: (event?: unknown) => unknown;
  /**
   * Read out for the refresh icon, 'Refresh' by default. The second label belongs to the info icon
   * and has no default.
   */
  icon1AccessLabel?: string;
  icon2AccessLabel?: string;
  lockedBalanceAccessLabel?: string;
  lockedBalanceValueAccesLabel?: string;
}

/** The balance of a wallet. */
export const CurrentBalanceCard = widget<CurrentBalanceCardProps>(
  'CurrentBalanceCard',
  { fetched: { balance: 'text' } },
  ({ balance, currency, label = 'Current Balance', lockedBalance, ...card }) => {
    // Anything but 'secondary' counts as plain, so a missing variant gives the centred layout.
    const isPlain = card.variant !== 'secondary';
    // Tested with isGiven rather than for truth, which leaves it to that helper what counts as a
    // balance. The row and the line above it appear together.
    const hasLocked = !isPlain && isGiven(lockedBalance);
    // Formatted once, because the same text is drawn, read out after the label, and measured by
    // isLong to choose between the two header sizes.
    const amount = money(balance, currency);
    // Built once and placed in one of two spots: above the amount in the secondary layout, below
    // it in the plain one.
    const caption = (
      <Text variant="value4" weight={isPlain ? 800 : 700} color="black03">
        {label}
      </Text>
    );
    return (
      // its colours are bright in both themes, so its icons are dark in both
      <Card theme="dark" color={card.backgroundColor ?? 'green08'}>
        <View testID={card.testId} style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <Card p="4b" gap={4} flexShrink={1} flexGrow={1} alignItems={isPlain ? 'center' : 'flex-start'}>
            {!isPlain && caption}
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
              <Text
                variant={isLong(amount) ? 'header3' : 'header2'}
                weight={800}
                color="black01"
                flexShrink={1}
                accessibilityLabel={`${label} ${amount}`}
              >
                {amount}
              </Text>
              {!isPlain && card.showRefresh && <Refresh {...card} />}
            </View>
            {isPlain && caption}
          </Card>
          {!isPlain && card.showInfo && (
            <Card pr="4b" pt="5b">
              <Icon
                name="circled_info_black"
                size="xxs"
                isPadding
                accessibilityLabel={card.icon2AccessLabel}
                onClick={card.onInfoClick}
              />
            </Card>
          )}
        </View>
        {hasLocked && (
          <>
            <Hr color="black03" />
            <Card px="4b" py="2b" flexDirection="row" justifyContent="space-between" gap={8}>
              <Text {...locked} accessibilityLabel={card.lockedBalanceAccessLabel}>
                Locked Balance
              </Text>
              <Text {...locked} accessibilityLabel={card.lockedBalanceValueAccesLabel}>
                {money(lockedBalance, currency)}
              </Text>
            </Card>
          </>
        )}
      </Card>
    );
  },
);

/**
 * Shared by the caption and the amount of the locked balance so that they look alike. `as const`
 * keeps the literal types that the Text properties need.
 */
const locked = { variant: 'value4', weight: 700, color: 'black01' } as const;

/**
 * Gets the remaining properties of the card and picks out its own, so a new property of the icon
 * needs no extra wiring in between.
 */
function Refresh({ onRefresh, icon = 'refresh_black', iconSize = 'xxs', ...card }: CurrentBalanceCardProps) {
  const [turns, turn] = useState(0);
  // Starts the turn first, so the user sees a reaction before the callback runs, then hands back
  // the callback's result to the icon.
  const press = () => {
    turn(oneMore);
    return onRefresh?.();
  };
  return (
    <Turning turns={turns} duration={600}>
      <Icon
        name={icon}
        size={iconSize}
        isPadding
        accessibilityLabel={card.icon1AccessLabel ?? 'Refresh'}
        onClick={onRefresh && press}
      />
    </Turning>
  );
}
