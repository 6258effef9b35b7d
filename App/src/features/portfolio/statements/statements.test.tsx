/*
 * Renders the report widgets against a sandbox backend, and checks which requests arrive there and
 * what the user is told. The store entries, the toast and the sandbox are shared by the tests, so
 * they are reset before each one, and a user is signed in. Toast titles go to the `told` mock,
 * where `tells` waits for them; `turn` moves the wheels of a picker by keyboard, and `confirm`
 * accepts the result.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { button, fed } from '@/core/nodes';
import { addToastHost, hideToast } from '@/design-system/sheets/toasts';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { installRegistries } from '@/shell/registries';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { press } from '@/testing/user';
import { AccountStatement } from './AccountStatement';
import { PeriodForm } from './PeriodForm';
import { reportKind } from './reportKinds';
import { UsStockReport } from './UsStockReport';
import { YearSheet } from './YearSheet';

const told = vi.fn();
// Calls without a toast are skipped, so the last recorded call is the last title shown.
addToastHost((toast) => toast && told(toast.props?.title));

beforeEach(async () => {
  installRegistries();
  onlyEntries({});
  hideToast();
  told.mockClear();
  await sandbox.reset();
  await signInForTest();
});

const turn = (name: string, key: string) => fireEvent.keyDown(screen.getByRole('slider', { name }), { key });
const isOff = (name: string) => screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';
const tells = async (words: string) => {
  await vi.waitFor(() => expect(told).toHaveBeenLastCalledWith(words));
  // Clears the toast, so that it does not linger into the next step.
  hideToast();
};

/** Confirms, and waits until the sheet has closed: an open sheet would show the toasts instead of the test's host. */
const confirm = async () => {
  await press('Confirm');
  await vi.waitFor(() => expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull());
};

/**
 * The labels differ from the texts in `renderQuarterFromList`: a form that reads "First quarter"
 * proves that the text for `Q1` came from there.
 */
const quarters = ['Q1', 'Q4'].map((value) => ({ value, label: `Quarter ${value}` }));
/**
 * The form and the buttons share no props. The form keeps the period in store entries, and the
 * hooks of the buttons read it there and put their own `onClick` in place of `goBack`.
 */
const taxPage = (years = ['2025-26', '2026-27']) =>
  render(
    <>
      <PeriodForm
        financialYearsList={years}
        quartersList={{ '2025-26': quarters, '2026-27': quarters.slice(0, 1) }}
        renderQuarterFromList={{ Q1: 'First quarter' }}
        defaultQuarter="Q1"
      />
      <LayoutNodes
        nodes={[
          fed('tdsDownloadButton_main', button('Download', { name: 'goBack' })),
          fed('plStatementButton_main', button('Send', { name: 'goBack' })),
        ]}
      />
    </>,
    { wrapper: Connected },
  );

test('a quarter that the new year does not have is deselected, and cannot be sent', async () => {
  taxPage();
  // Nothing has been pressed yet: the form starts with the year 2026-27 and the default quarter,
  // which is enough to enable the button.
  expect(isOff('Download')).toBe(false);
  await press('Select Quarter: First quarter');
  await press('Select Financial Year: 2026-27');
  // One step up leads to 2025-26, the year that also has `Q4`.
  turn('Financial year', 'ArrowUp');
  await confirm();
  await press('Select Quarter: First quarter');
  fireEvent.click(screen.getByRole('radio', { name: 'Quarter Q4' }));
  expect(isOff('Send')).toBe(false);

  await press('Select Financial Year: 2025-26');
  turn('Financial year', 'ArrowDown');
  await confirm();
  // Back in 2026-27 there is only `Q1`. The form drops `Q4` without falling back to the default,
  // so both buttons are disabled.
  screen.getByRole('button', { name: 'Select Quarter: Select' });
  expect([isOff('Download'), isOff('Send')]).toEqual([true, true]);
});

// The default quarter alone is not enough, because the buttons need a year too.
test('a tax report cannot be requested without a year', () => {
  taxPage([]);
  screen.getByRole('button', { name: 'Select Financial Year: Select' });
  expect([isOff('Download'), isOff('Send')]).toEqual([true, true]);
});

test('a tax report can be requested where years and quarters are numbers', async () => {
  render(
    <>
      <PeriodForm
        financialYearsList={[2025, 2026]}
        quartersList={{
          2026: [
            { label: 1, value: 1 },
            { label: 2, value: 2 },
          ],
        }}
        defaultQuarter={1}
      />
      <LayoutNodes nodes={[fed('plStatementButton_main', button('Send', { name: 'goBack' }))]} />
    </>,
    { wrapper: Connected },
  );
  await press('Select Quarter: 1');
  fireEvent.click(screen.getByRole('radio', { name: '2' }));
  await press('Send');
  // The lists hold the numbers 2026 and 2, but the backend must receive the texts "2026" and "2".
  await vi.waitFor(async () => {
    const asked = await sandbox.arrived('sendPLStatement');
    expect(asked.map(({ args }) => args)).toEqual([{ year: '2026', quarter: '2' }]);
  });
});

test('the user is told why a tax report could not be loaded, and can try again', async () => {
  taxPage(['2025-26']);
  // Both faults last for one request. The first gives no message, so the general words are
  // expected; the second brings its own, which is shown instead.
  await sandbox.fault({ operation: 'downloadTDSReport', kind: 'fail', times: 1 });
  await sandbox.fault({
    operation: 'sendPLStatement',
    kind: 'fail',
    status: 400,
    message: 'Not yet',
    times: 1,
  });
  await press('Download');
  await tells('Something went wrong');
  await press('Send');
  await tells('Not yet');
  const period = { year: '2025-26', quarter: 'Q1' };
  expect((await sandbox.arrived('sendPLStatement')).map(({ args }) => args)).toEqual([period]);
  // The button must be enabled again after the failure, or the user could not retry.
  await vi.waitFor(() => expect(isOff('Send')).toBe(false));
});

test('a statement cannot end before it begins', async () => {
  render(<AccountStatement fiscalStartDate="2026-04-01" fiscalEndDate="2026-03-31" />, {
    wrapper: Connected,
  });
  // The period given starts one day after it ends, so the press must lead to a message and no
  // request.
  await press('Send Statement');
  await tells('Start date cannot be greater than end date.');
  expect(await sandbox.arrived('getCryptoReport')).toEqual([]);
});

test('the user can only choose days for a statement within the limits', async () => {
  render(
    <AccountStatement
      fiscalStartDate="2026-04-01"
      fiscalEndDate="2027-03-31"
      startMaxDate="2026-12-30"
      endMaxDate="2026-12-31"
      startYear={2024}
    />,
    { wrapper: Connected },
  );
  fireEvent.click(screen.getByRole('radio', { name: 'Custom' }));
  expect(isOff('Send Statement')).toBe(true);
  await press('Start Date: Select');
  // `Home` moves a wheel to its first value, here the year 2024 and the month of June.
  turn('Year', 'Home');
  turn('Month', 'Home');
  await confirm();
  // Confirmed without turning a wheel, which picks the last day allowed, 2026-12-31.
  await press('End Date: Select');
  await confirm();
  screen.getByRole('button', { name: 'Start Date: 01/Jun/2024' });
  await press('Send Statement');
  await tells('Your statement is on its way to asha@example.com');
  // dayjs reads these dates as local midnight, so the expected numbers follow the time zone of the
  // machine.
  expect((await sandbox.arrived('getCryptoReport')).map(({ args }) => args)).toEqual([
    {
      startDate: dayjs('2024-06-01').valueOf(),
      endDate: dayjs('2026-12-31').valueOf(),
      fileType: 'EXCEL',
    },
  ]);
});

test('no report is requested for a year without an end', async () => {
  const close = vi.fn();
  render(
    <YearSheet
      title="Gains"
      years={[{ label: '2025-26', from: '2025-04-01' }]}
      isOpen
      onDownload={() => {}}
      onClose={close}
    />,
    { wrapper: Connected },
  );
  await press('Download Report');
  // The sheet stays open and shows the toast itself, so the text is looked for on the screen and
  // not with `tells`.
  await screen.findByText('Something went wrong');
  expect([await sandbox.arrived('downloadMFReport'), close.mock.calls]).toEqual([[], []]);
});

// Seen from 15 May 2024, the last full month is April and the last full year 2023, while a single
// day may be the current one.
test.each([
  ['accountStatementHolding', '2024-04-15', 'MM/YYYY'],
  ['dividendTaxStatement', '2023-05-15', 'YYYY'],
  ['tradeConfirmationStatement', '2024-05-15', 'DD/MM/YYYY'],
])('%s: the latest possible period is offered', (type, latest, words) => {
  expect(reportKind(type, dayjs('2024-05-15'))).toMatchObject({ latest, words });
});

test('the user is told when a report on US stocks fails, with the message of the backend if there is one', async () => {
  // The screen takes no date from outside, so the expected month is counted from the real clock.
  const month = dayjs().subtract(1, 'month');
  render(<UsStockReport route={{ params: { type: 'accountStatementHolding' } }} />, { wrapper: Connected });
  expect(isOff('Download Report')).toBe(true);
  await vi.waitFor(async () => expect(await sandbox.arrived('getUserDataUSStock')).toHaveLength(1));
  await press('Month & Year: Select');
  await confirm();
  await sandbox.fault({ operation: 'getUSStockTxReport', kind: 'empty', times: 1 });
  await press('Download Report');
  const failed = 'Sorry there was an error while generating report. Please try again later.';
  await tells(failed);
  // The press is repeated until a second request has arrived; the failed one counts as the first.
  await vi.waitFor(async () => {
    await press('Download Report');
    expect(await sandbox.arrived('getUSStockTxReport')).toHaveLength(2);
  });
  // The fault is used up, so this text comes from the backend's answer and is shown unchanged.
  await tells(`There is nothing to report for ${month.format('MM/YYYY')}`);
  const { args } = (await sandbox.arrived('getUSStockTxReport')).at(-1)!;
  expect(args.payload).toMatchObject({
    selectedDate: `${month.format('YYYY-MM-DD')}T12:00:00.000Z`,
    format: 'MY',
    identifier: 'Account_Statement_And_Holdings_Statement',
  });
});
