/*
 * Shows a sheet with a list of years and opens the report for the picked one. The state holds just
 * the picked label; `download` finds the year by it, has `openReport` fetch and open the file, and
 * closes the sheet afterwards, also when the request failed. The busy flag of `useSingleFlight`
 * drives the button's loading state and keeps the sheet from being closed meanwhile.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { readPath } from '@/core/records';
import { DOWNLOAD_MF_REPORT } from '@/data/catalogue/portfolio';
import { send } from '@/data/graphql/send';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { DateTimePicker } from '@/design-system/fields/DateTimePicker';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { showErrorToast } from '@/design-system/sheets/messages';
import { openFile } from '@/sdui/actions/downloads';
import { FAILED, tellNoReport } from './tellNoReport';

/** A year to choose, as the backend sends it. It is sent back unchanged, with all its fields. */
export interface ReportYear {
  /**
   * Identifies the year: the picker hands back just this text, so of two years with the same label
   * the first would be used.
   */
  label: string;
  from?: unknown;
  to?: unknown;
}

interface YearSheetProps {
  title: string | undefined;
  years: readonly ReportYear[] | undefined;
  isOpen: boolean;
  /** Called when the report is requested. */
  onDownload: () => void;
  onClose: () => void;
}

/**
 * An answer without an address is told here, with its `msg` if it has one. A rejected request is
 * left to the caller's `catch`.
 */
async function openReport(year: ReportYear) {
  const answer = await send(DOWNLOAD_MF_REPORT, { params: year });
  const address = readPath(answer, 'data.file_url');
  if (typeof address === 'string' && address) return openFile(address, 'MF_Report_');
  showErrorToast({ type: 'error', message: String(readPath(answer, 'msg') || FAILED) });
}

/** The sheet in which the user picks the year of a report. It then opens the report. */
export function YearSheet({ title = '', years = [], isOpen, onDownload, onClose }: YearSheetProps) {
  // Undefined until the user picks; the first year is then both shown and requested.
  const [label, choose] = useState<string>();
  const close = () => {
    choose(undefined);
    onClose();
  };
  const download = useSingleFlight(async () => {
    const year = years.find((each) => each.label === label) ?? years[0];
    // Returns without closing, so that the user can pick another year.
    if (!year?.from || !year.to) {
      showErrorToast({ type: 'error', message: FAILED });
      return;
    }
    // The request starts before `onDownload` and is awaited after it, so the parent hears of it
    // while the report is still loading.
    const report = openReport(year);
    onDownload();
    await report.catch(tellNoReport);
    close();
  });
  return (
    <BottomSheet isVisible={isOpen} onClose={() => !download.busy && close()}>
      <View style={{ gap: 16 }}>
        <View style={{ gap: 4 }}>
          <Text variant="header4" weight={700}>
            {title}
          </Text>
          <Text color="grey01_black04">Only excel format is supported</Text>
        </View>
        <DateTimePicker
          accessibilityLabel="Year"
          customList={years.map((year) => year.label)}
          selectedItem={label ?? years[0]?.label}
          onCustomItemChange={choose}
        />
        <Button title="Download Report" isButtonFluid isLoading={download.busy} onClick={download.run} />
      </View>
    </BottomSheet>
  );
}
