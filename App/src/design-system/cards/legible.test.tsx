/*
 * Renders small widgets in the dark and the light theme and requires enough contrast between their
 * words and the surface behind them. The colours come from the computed styles: `groundOf` finds
 * the surface, and `hex` brings both colours into the form handed to `contrast`.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { EnvironmentContext } from '@/design-system/frame/widget';
import { TabHeaderGroup } from '@/design-system/tabs/TabHeaderGroup';
import { contrast } from '@/testing/contrast';
import { AccountSetupStepsCard } from './AccountSetupStepsCard';
import { InfoBox } from './InfoBox';

/**
 * Reads the first three runs of digits as red, green and blue, so `rgb(255, 0, 10)` becomes
 * `#ff000a`. An alpha value is dropped.
 */
const hex = (colour: string) =>
  `#${(colour.match(/\d+/g) ?? [])
    .slice(0, 3)
    .map((part) => Number(part).toString(16).padStart(2, '0'))
    .join('')}`;

/** The nearest surface behind an element. */
function groundOf(element: HTMLElement): string {
  const { backgroundColor } = getComputedStyle(element);
  const isClear = ['', 'transparent', 'rgba(0, 0, 0, 0)'].includes(backgroundColor);
  // Climbs until an ancestor has a colour, so one must exist above the words.
  return isClear ? groundOf(element.parentElement!) : backgroundColor;
}

test.each([
  ['the selected tab', <TabHeaderGroup key="tab" tabs={['Words']} selectedTab="Words" />],
  ['a step of the account', <AccountSetupStepsCard key="step" title="Words" backgroundColor="white" />],
  ['a note on a pale card', <InfoBox key="pale" text="Words" cardColor="black01" />],
  ['a note on a coloured card', <InfoBox key="coloured" text="Words" />],
])('%s can be read in both themes', (_, widget) => {
  for (const theme of ['dark', 'light'] as const) {
    const { unmount } = render(
      <EnvironmentContext value={{ theme, report: () => {} }}>{widget}</EnvironmentContext>,
    );
    const words = screen.getByText('Words');
    expect(contrast(hex(getComputedStyle(words).color), hex(groundOf(words)))).toBeGreaterThan(4.5);
    // Removes this theme's copy, or `getByText` would find the words twice in the next round.
    unmount();
  }
});
