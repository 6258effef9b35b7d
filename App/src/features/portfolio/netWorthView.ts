import type { ActionDescriptor, ActionParams } from '@/core/layout';
import { componentState, modifyMultipleLocalState } from '@/sdui/kit/componentState';

type NetWorthParams = ActionParams & {
  defaultSelected?: boolean;
  isOneDay?: boolean;
  pnlvalue?: unknown;
  pnlChangePercentage?: unknown;
  pnlBtnName?: unknown;
  bottomCardLabel?: unknown;
};

/** Turns the net-worth card between what the user has and what the user has gained. */
export function netWorthType({ params = {} }: ActionDescriptor) {
  const { defaultSelected, isOneDay, ...gain } = params as NetWorthParams;
  const { gainLossBtn } = componentState();
  const isGain = !(gainLossBtn === null ? isOneDay : gainLossBtn);
  modifyMultipleLocalState({
    netWorthDefaultSelected: !defaultSelected,
    gainLossBtn: isGain,
    pnlPrice: isGain ? gain.pnlvalue : null,
    pnlPricePercentage: isGain ? gain.pnlChangePercentage : null,
    netWorthBtnLabel: isGain ? gain.pnlBtnName : null,
    bottomCardLabel: isGain ? gain.bottomCardLabel : null,
  });
}
