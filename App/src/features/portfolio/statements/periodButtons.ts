import type { DataHook, LayoutNode } from '@/core/layout';
import { withAttributes } from '@/core/layout';
import { type AnyRecord, readPath } from '@/core/records';
import { logRecord, logService } from '@/core/telemetry/log';
import { DOWNLOAD_TDS_REPORT, SEND_PL_REPORT } from '@/data/catalogue/portfolio';
import { send } from '@/data/graphql/send';
import { entries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { showErrorToast } from '@/design-system/sheets/messages';
import { openFile } from '@/sdui/actions/downloads';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { periodIn } from './period';
import { FAILED, tellNoReport } from './tellNoReport';

declare module '@/core/layout' {
  interface HookAttributes {
    /** Logged when the certificate is asked for. */
    logServiceEvent?: AnyRecord;
  }
}

interface Chosen {
  year: string;
  quarter: string;
}

/** A button that requests a report for the chosen period. It is disabled until a year and a quarter are chosen. */
function usePeriodButton(node: LayoutNode, request: (period: Chosen) => Promise<unknown>) {
  const isChosen = useStore((_, entry) => {
    const { year, quarter } = periodIn(entry);
    return !!year && !!quarter;
  });
  const press = async () => {
    const { year, quarter } = periodIn((key) => entries()[key]);
    if (year && quarter) await request({ year, quarter }).catch(tellNoReport);
  };
  const actions = { ...node.attributes?.actions, onClick: { name: press } };
  return { itemData: withAttributes(node, { disabled: !isChosen, actions }) };
}

/** The button that opens the certificate of the tax deducted in the chosen period. */
export const useTaxCertificate: DataHook = (node) =>
  usePeriodButton(node, async (period) => {
    logRecord(node.attributes?.logServiceEvent, {
      selectedYear: period.year,
      selectedQuarter: period.quarter,
    });
    const answer = await send(DOWNLOAD_TDS_REPORT, period);
    const address = readPath(answer, 'cert_url');
    if (typeof address === 'string' && address) return openFile(address, 'TDS_Report_', 'pdf');
    showErrorToast({ type: 'error', message: String(readPath(answer, 'msg') || FAILED) });
  });

/** The button that has a statement of profits and losses in the chosen period sent to the user. */
export const useProfitStatement: DataHook = (node) =>
  usePeriodButton(node, async (period) => {
    const properties = { selectedYear: period.year, selectedQuarter: period.quarter };
    logService({ name: 'send PL Statement Clicked', allProperties: properties });
    const message = readPath(await send(SEND_PL_REPORT, period), 'message');
    if (typeof message !== 'string' || !message) return;
    // the misspelled name stays, because existing analytics reports use it
    logService({ name: 'PL Statement response received', allProperties: { respose: message } });
    tellEnd('action', message);
  });
