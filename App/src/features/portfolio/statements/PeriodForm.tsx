import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { Text } from '@/design-system/basics/Text';
import { ChoiceRow } from '@/design-system/fields/ChoiceRow';
import { RadioInput } from '@/design-system/fields/RadioInput';
import { widget } from '@/design-system/frame/widget';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { PickerSheet } from '@/design-system/sheets/PickerSheet';
import { nameOf, type Period, periodIn } from './period';

type Name = string | number;

interface Quarter {
  label: Name;
  value: Name;
}

export interface PeriodFormProps {
  /** The years to choose from. The last one is selected at first. */
  financialYearsList?: readonly Name[];
  /** The quarters of each year. */
  quartersList: Readonly<Record<string, readonly Quarter[]>>;
  /** Names for quarters that differ from the labels in the list. */
  renderQuarterFromList?: Readonly<Record<string, Name>>;
  defaultQuarter?: Name;
  /** Logged when the form opens. */
  logServiceEvent?: AnyRecord;
}

/**
 * The form for the financial year and the quarter of a tax report. The buttons on the page read both from the store.
 */
export const PeriodForm = widget<PeriodFormProps>(
  'TDSForm',
  { required: ['quartersList'] },
  ({ financialYearsList = [], quartersList, renderQuarterFromList = {}, ...props }) => {
    const years = financialYearsList.flatMap((each) => nameOf(each) ?? []);
    const quartersOf = (year = '') =>
      (own(quartersList, year) ?? [])
        .filter(isRecord)
        .map(({ label, value }) => ({ label: nameOf(label) ?? '', value: nameOf(value) }));
    const { year, quarter } = useStore((_, entry) => periodIn(entry));
    const quarters = quartersOf(year);
    const quarterName =
      nameOf(own(renderQuarterFromList, quarter)) ?? quarters.find(({ value }) => value === quarter)?.label;

    // a quarter that the new year does not have must not stay selected
    const choose = ({ year, quarter }: Period) => {
      const hasQuarter = quartersOf(year).some(({ value }) => value === quarter);
      setEntries({ selectedFY: year, selectedQuarter: hasQuarter ? quarter : undefined });
    };
    const start = useEffectEvent(() => {
      choose({ year: years.at(-1), quarter: nameOf(props.defaultQuarter) });
      logRecord(props.logServiceEvent);
    });
    useEffect(() => start(), []);

    const [sheet, openSheet] = useState<'year' | 'quarter'>();
    const close = () => openSheet(undefined);
    return (
      <View style={{ gap: 24 }}>
        <ChoiceRow label="Select Financial Year" value={year} onClick={() => openSheet('year')} />
        <ChoiceRow label="Select Quarter" value={quarterName} onClick={() => openSheet('quarter')} />
        <PickerSheet
          isOpen={sheet === 'year'}
          label="Financial year"
          format="yy"
          customList={years}
          value={year}
          onConfirm={(next) => choose({ year: next, quarter })}
          onClose={close}
        />
        <BottomSheet isVisible={sheet === 'quarter'} onClose={close} accessibilityLabel="Select Quarter">
          <View style={{ gap: 16 }}>
            <Text variant="header4" weight={800}>
              Select Quarter
            </Text>
            {quarters.map(({ label, value }) => (
              <RadioInput
                key={value}
                label={label}
                value={value}
                isSelected={value === quarter}
                onClick={() => {
                  choose({ year, quarter: value });
                  close();
                }}
              />
            ))}
          </View>
        </BottomSheet>
      </View>
    );
  },
);
