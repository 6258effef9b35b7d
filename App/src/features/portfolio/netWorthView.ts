/*
 * Each run flips the card and writes all of its texts to the store: the gain's figures and labels
 * from the params, or null for each when the assets are shown.
 */
import type { Action } from '@/core/layout';
import { entries, setEntries } from '@/data/store/entries';

interface NetWorthParams {
  defaultSelected?: boolean;
  isOneDay?: boolean;
  pnlvalue?: unknown;
  pnlChangePercentage?: unknown;
  pnlBtnName?: unknown;
  bottomCardLabel?: unknown;
}

/** Switches the net-worth card between the value of the user's assets and their gain. */
export const netWorthType: Action<NetWorthParams> = ({ params }) => {
  const { defaultSelected, isOneDay, ...gain } = params;
  const { gainLossBtn } = entries();
  // Only null falls back to isOneDay. An entry that was never set is undefined, so the first run
  // shows the gain.
  const isGain = !(gainLossBtn === null ? isOneDay : gainLossBtn);
  setEntries({
    netWorthDefaultSelected: !defaultSelected,
    gainLossBtn: isGain,
    pnlPrice: isGain ? gain.pnlvalue : null,
    pnlPricePercentage: isGain ? gain.pnlChangePercentage : null,
    netWorthBtnLabel: isGain ? gain.pnlBtnName : null,
    bottomCardLabel: isGain ? gain.bottomCardLabel : null,
  });
};
