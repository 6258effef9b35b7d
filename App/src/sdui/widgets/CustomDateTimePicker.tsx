import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';
import { readDate } from '@/core/dates';
import type { EventDetails } from '@/core/layout';
import { logEvent } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { DateTimePicker, type DateTimePickerProps } from '@/design-system/fields/DateTimePicker';
import { boundsOf, within } from '@/design-system/fields/dateWheels';
import { widget } from '@/design-system/frame/widget';
import { type NextAction, runAction } from '@/sdui/kit/runAction';

export interface CustomDateTimePickerProps
  extends Pick<DateTimePickerProps, 'format' | 'textColor' | 'textSize'> {
  /** How the date is written in the component state: "DD-MM-YYYY". */
  dateFormat?: string;
  /** Entry that holds the confirmed date. */
  dobState?: string;
  /** Shown at first when that entry holds none. */
  defaultDate?: string;
  minDate?: string;
  /** The last date that can be chosen, in years before today: 18 for adults. */
  maxDate?: number;
  /** `stateIdentifier` names an entry that follows every turn of the wheels. */
  dataFetchDetails?: { stateIdentifier?: string };
  /** Entry that is true while the sheet around this is open. */
  bottomSheetState?: string;
  /** Runs with the confirmed date. */
  handleOnDateChange?: NextAction;
  eventDetails?: EventDetails;
}

/** Wheels for a date that counts once it is confirmed: a date of birth, say. */
export const CustomDateTimePicker = widget<CustomDateTimePickerProps>(
  'CustomDateTimePicker',
  { kinds: { maxDate: 'number' } },
  ({ dateFormat = 'DD-MM-YYYY', dobState, bottomSheetState, handleOnDateChange: next, ...props }) => {
    const stored = useStore((_, entry) => entry(dobState));
    const [turned, turn] = useState<string>();
    const last = dayjs().subtract(props.maxDate ?? 0, 'year');
    const bounds = boundsOf(props.minDate, last.toDate());

    const held = dayjs(String(stored), dateFormat, true);
    const first = held.isValid() ? held : readDate(props.defaultDate ?? Date.now());
    const date = within(turned ? dayjs(turned) : first.isValid() ? first : dayjs(), bounds);
    const follower = props.dataFetchDetails?.stateIdentifier;

    const confirm = () => {
      const chosen = date.format(dateFormat);
      logEvent(props.eventDetails);
      setEntries({
        ...(dobState && { [dobState]: chosen }),
        ...(bottomSheetState && { [bottomSheetState]: false }),
      });
      return runAction(next?.name, { params: next?.params }, chosen);
    };
    return (
      <View style={{ gap: 24 }}>
        <DateTimePicker
          format={props.format}
          textColor={props.textColor}
          textSize={props.textSize}
          minDate={bounds.min.toDate()}
          maxDate={bounds.max.toDate()}
          selectedDate={date.toDate()}
          onDateChange={(chosen) => {
            turn(chosen);
            if (follower) setEntries({ [follower]: dayjs(chosen).format(dateFormat) });
          }}
        />
        <Button title="Confirm" isButtonFluid onClick={confirm} />
      </View>
    );
  },
);
