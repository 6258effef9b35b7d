/*
 * Lets the user pick a period and saves the matching report as a PDF. `reportKind` turns the
 * route's `type` into the texts, the picker's wheels and the latest day; the picked day lives in
 * `chosen`, and the button stays disabled while that is empty. A press settles who the customer
 * is, then `download` asks the backend for the report and hands the returned document to `save`.
 * Both of these catch their own errors, so a failed request and a failed save lead to different
 * messages.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import { goBack } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { downloadFile } from '@/core/platform/download';
import { readPath } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { handleError, isOver } from '@/core/telemetry/errors';
import { logService } from '@/core/telemetry/log';
import { GET_US_STOCK_TX_REPORT, GET_USER_DATA_US_STOCK } from '@/data/catalogue/portfolio';
import { ask } from '@/data/graphql/ask';
import { useAsk } from '@/data/graphql/useAsk';
import { verdictOf } from '@/data/verdict';
import { Button } from '@/design-system/basics/Button';
import { Text } from '@/design-system/basics/Text';
import { ChoiceRow } from '@/design-system/fields/ChoiceRow';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { showMessageToastNew } from '@/design-system/sheets/messages';
import { PickerSheet } from '@/design-system/sheets/PickerSheet';
import { sameOwner } from '@/sdui/actions/downloads';
import { reportKind } from './reportKinds';

/**
 * Adds the parameters of this screen to the shared route types, so that
 * `ScreenProps<'US_STOCK_REPORTS'>` can type `route` below.
 */
declare module '@/core/navigation/routes' {
  interface Routes {
    US_STOCK_REPORTS: { type?: string };
  }
}

const NO_REPORT = 'Sorry there was an error while generating report. Please try again later.';
const tellError = (message: string) => showMessageToastNew({ type: 'error', message });

/**
 * Errors end here and do not reach the `catch` in `download`, which would show a second toast. A
 * missing or empty `fileName` gives `report.pdf`.
 */
async function save(doc: unknown) {
  try {
    const isSaved = await downloadFile(
      String(readPath(doc, 'url') ?? ''),
      `${readPath(doc, 'fileName') || 'report'}.pdf`,
      sameOwner(),
    );
    // on an iPhone the share sheet has told the user already
    if (isSaved && Platform.OS !== 'ios') showMessageToastNew({ message: 'Downloaded Successfully' });
  } catch (error) {
    handleError(error);
    tellError('Something went wrong while downloading');
  }
}

async function download(payload: object) {
  try {
    const answer = await ask(GET_US_STOCK_TX_REPORT, { payload });
    const error = readPath(answer, 'data.error');
    // The verdict comes first: the backend's own error text is shown only if the verdict is
    // `true`, and otherwise the general message is.
    if (verdictOf(answer) !== true) tellError(NO_REPORT);
    else if (error) tellError(String(error));
    else await save(readPath(answer, 'data.doc'));
  } catch (error) {
    if (isOver(error)) return;
    handleError(error);
    tellError(NO_REPORT);
  }
}

/** Saves a report on the user's US stocks, for the month, the year or the day that they choose. */
export function UsStockReport({ route }: ScreenProps<'US_STOCK_REPORTS'>) {
  // The initializer runs once per mount, so `latest` stays as it was when the screen opened, even
  // past midnight.
  const [{ title, label, format, identifier, wheels, words, latest }] = useState(() =>
    reportKind(route.params?.type),
  );
  const customer = useAsk(GET_USER_DATA_US_STOCK, {});
  useEffect(() => logService({ name: `${title} Loaded Successfully` }), [title]);

  const [chosen, choose] = useState('');
  const [isOpen, setOpen] = useState(false);
  // An empty choice is passed through, because dayjs would format it as "Invalid Date". With the
  // words `MM/YYYY`, 2024-04-15 reads 04/2024.
  const inWords = (day: string) => day && dayjs(day).format(words);

  const open = () => {
    logService({ name: 'Date Selection Clicked', allProperties: { page: title } });
    setOpen(true);
  };
  const confirm = (day: string) => {
    // Logs `day` and not `chosen`, which holds the former choice until the next render.
    logService({ name: 'Date Selected', allProperties: { page: title, date: inWords(day) } });
    choose(day);
  };
  const press = async () => {
    logService({
      name: 'Download Report Clicked',
      allProperties: { assetClass: 'US Stocks', downloadSource: title, date: inWords(chosen) },
    });
    // Reuses the answer requested when the screen opened, and asks again only if there is none
    // yet. This has to come before `download`, whose payload carries the customer's id.
    const owner = customer.value ?? (await attempt(() => ask(GET_USER_DATA_US_STOCK)));
    await download({
      // noon in UTC is the same day in India and in New York
      selectedDate: `${chosen}T12:00:00.000Z`,
      format,
      customerId: String(readPath(owner, 'data.customerInfo') ?? ''),
      identifier,
    });
  };
  return (
    <FormScreen
      header={<PageHeader title="Download Report" onBack={() => goBack()} />}
      footer={<Button title="Download Report" isButtonFluid disabled={!chosen} onClick={press} />}
    >
      <View style={{ gap: 24, paddingTop: 16 }}>
        <Text variant="header4" weight={700}>
          {title}
        </Text>
        <ChoiceRow label={label} value={inWords(chosen)} onClick={open} />
        <PickerSheet
          isOpen={isOpen}
          label={label}
          format={wheels}
          minDate="2021-01-01"
          maxDate={latest}
          value={chosen || latest}
          onConfirm={confirm}
          onClose={() => setOpen(false)}
        />
      </View>
    </FormScreen>
  );
}
