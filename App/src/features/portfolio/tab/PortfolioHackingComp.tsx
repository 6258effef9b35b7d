import { useEffect } from 'react';
import { isRecord } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { updatePortfolioState } from '@/data/store/portfolioRecord';

export interface PortfolioHackingCompProps {
  /** Holdings by symbol. The field `summary` has their totals. */
  data?: { portfolioData?: unknown };
}

/** Draws nothing: a layout brings the user's coins with it. */
export function PortfolioHackingComp({ data }: PortfolioHackingCompProps) {
  const given = data?.portfolioData;
  useEffect(() => {
    if (!isRecord(given)) return;
    const { summary = {}, ...portfolio_balance } = given;
    const portfolio_summary = isRecord(summary) ? summary : {};
    setEntries({ portfolioData: updatePortfolioState({ portfolio_summary, portfolio_balance }) });
  }, [given]);
  return null;
}
