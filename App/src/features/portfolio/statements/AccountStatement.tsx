import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { readDate } from '@/core/dates';
import { goBack } from '@/core/navigation/navigation';
import { type AnyRecord, readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { GET_CRYPTO_REPORT } from '@/data/catalogue/portfolio';
import { send } from '@/data/graphql/send';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { Caption, ChoiceRow } from '@/design-system/fields/ChoiceRow';
import type { GivenDate } from '@/design-system/fields/dateWheels';
import { RadioInput } from '@/design-system/fields/RadioInput';
import { widget } from '@/design-system/frame/widget';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { showMessageToastNew } from '@/design-system/sheets/messages';
import { PickerSheet } from '@/design-system/sheets/PickerSheet';
import { tellNoReport } from './tellNoReport';

export interface AccountStatementProps {
  headerTitle?: string;
  fiscalStartDate?: GivenDate;
  fiscalEndDate?: GivenDate;
  /** The last days that can be chosen; today when not given. */
  startMaxDate?: GivenDate;
  endMaxDate?: GivenDate;
  /** The first day that can be chosen is 1 June of this year. */
  startYear?: string | number;
  logServiceEvent?: Readonly<
    Partial<Record<'pageLoadSuccess' | 'handleDateTypeChange' | 'onSubmitClick', AnyRecord>>
  >;
}

const labels = { start: 'Start Date', end: 'End Date' };
type Place = keyof typeof labels;

const ASSET = { page: 'REPORTS', assetClass: 'CRYPTO' };

/** The day as "2026-03-31", or an empty text if there is no valid date. */
const dayOf = (given?: GivenDate) => {
  const date = given ? readDate(given) : undefined;
  return date?.isValid() ? date.format('YYYY-MM-DD') : '';
};
const wordsOf = (day: string) => dayjs(day).toDate().toDateString();

const Options = ({ label, options, chosen, choose }: OptionsProps) => (
  <View style={{ gap: 8 }}>
    <Caption>{label}</Caption>
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 32 }}>
      {Object.entries(options).map(([value, name]) => (
        <RadioInput key={value} label={name} isSelected={value === chosen} onClick={() => choose(value)} />
      ))}
    </View>
  </View>
);
interface OptionsProps {
  label: string;
  options: Readonly<Record<string, string>>;
  chosen: string;
  choose: (value: string) => void;
}

/** Has a statement of the user's coins sent to them, for the financial year or a time that they choose. */
export const AccountStatement = widget<AccountStatementProps>('ReportForm', {}, (props) => {
  const { isExcelEnabled, isPdfEnabled } = useStore(({ user }) => user.config.export_transaction_config);
  const event = props.logServiceEvent;
  const start = useEffectEvent(() => logRecord(event?.pageLoadSuccess));
  useEffect(() => start(), []);

  const fiscal = { start: dayOf(props.fiscalStartDate), end: dayOf(props.fiscalEndDate) };
  const [dateType, setDateType] = useState('FISCAL');
  const [dates, setDates] = useState(fiscal);
  const [fileType, setFileType] = useState(isExcelEnabled ? 'EXCEL' : isPdfEnabled ? 'PDF' : '');
  const isCustom = dateType === 'CUSTOM';

  const chooseDateType = (next: string) => {
    logRecord(event?.handleDateTypeChange, { ...ASSET, dateType: next });
    setDateType(next);
    setDates(next === 'CUSTOM' ? { start: '', end: '' } : fiscal);
  };

  const [sheet, setSheet] = useState<{ place: Place; isOpen: boolean }>({ place: 'start', isOpen: false });
  const { place } = sheet;
  const today = dayOf(Date.now());
  const last = { start: dayOf(props.startMaxDate) || today, end: dayOf(props.endMaxDate) || today };

  const submit = async () => {
    const { start, end } = dates;
    logRecord(event?.onSubmitClick, { ...ASSET, dateType, startDate: start, endDate: end });
    if (start > end) {
      showMessageToastNew({ message: 'Start date cannot be greater than end date.' });
      return;
    }
    const words = { startDate: wordsOf(start), endDate: wordsOf(end) };
    logRecord(event?.onSubmitClick, { dateType, ...words, fileType });
    try {
      const answer = await send(GET_CRYPTO_REPORT, {
        startDate: dayjs(start).valueOf(),
        endDate: dayjs(end).valueOf(),
        fileType,
      });
      showMessageToastNew({ message: readPath(answer, 'msg') as string | undefined });
    } catch (error) {
      tellNoReport(error);
    }
  };

  const dateRow = (place: Place) => (
    <ChoiceRow
      label={labels[place]}
      value={dates[place] && dayjs(dates[place]).format('DD/MMM/YYYY')}
      isDisabled={!isCustom}
      onClick={() => setSheet({ place, isOpen: true })}
    />
  );
  return (
    <FormScreen
      header={<PageHeader title={props.headerTitle} onBack={() => goBack()} />}
      footer={
        <Button title="Send Statement" isButtonFluid disabled={!dates.start || !dates.end} onClick={submit} />
      }
      bottomPadding="lg"
    >
      <View style={{ gap: 24 }}>
        <Text variant="header3" weight={700}>
          Account Statement
        </Text>
        <Options
          label="Date type"
          options={{ CUSTOM: 'Custom', ...(isExcelEnabled && { FISCAL: 'Fiscal Year' }) }}
          chosen={dateType}
          choose={chooseDateType}
        />
        {dateRow('start')}
        {dateRow('end')}
        <Options
          label="File Type"
          options={{ ...(isExcelEnabled && { EXCEL: 'Excel' }), ...(isPdfEnabled && { PDF: 'PDF' }) }}
          chosen={fileType}
          choose={setFileType}
        />
        <PickerSheet
          isOpen={sheet.isOpen}
          label={labels[place]}
          minDate={props.startYear ? `${props.startYear}-06-01` : undefined}
          maxDate={last[place]}
          value={dates[place] || last[place]}
          onConfirm={(day) => setDates({ ...dates, [place]: day })}
          onClose={() => setSheet({ place, isOpen: false })}
        />
      </View>
    </FormScreen>
  );
});
