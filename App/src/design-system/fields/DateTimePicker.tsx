import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { readDate } from '@/core/dates';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import type { DatePickerFormat, DatePickerMode, TextColour } from '@/design-system/theme/vocabulary';
import {
  boundsOf,
  entriesOf,
  type GivenDate,
  isOffered,
  type Part,
  partsOf,
  turned,
  within,
} from './dateWheels';
import { useChoice } from './useChoice';
import { Wheel, type WheelLook } from './Wheel';

export interface DateTimePickerProps {
  /** The wheels of a date: "dmy" has day, month and year. */
  format?: DatePickerFormat;
  mode?: DatePickerMode;
  minDate?: GivenDate;
  maxDate?: GivenDate;
  /** The date that is chosen at first, by default now. The wheels follow when the owner changes it. */
  selectedDate?: GivenDate;
  /** Gets "2026-03-31", followed by "T09:30" where there is a time to choose. */
  onDateChange?: (date: string) => void;
  /** If this has entries, a single wheel with these texts replaces those for a date. */
  customList?: readonly string[];
  selectedItem?: string;
  onCustomItemChange?: (text: string) => void;
  /** A band behind the chosen text of a list. */
  isShowSelectBackground?: boolean;
  textColor?: TextColour;
  textSize?: number;
}

/** Wheels on which a date, a time or one of several texts is chosen. */
export const DateTimePicker = widget<DateTimePickerProps>(
  'DateTimePicker',
  {},
  ({ customList = [], textColor = 'white', textSize = 20, ...props }) => {
    const { text, card } = useTheme();
    const look = { color: own(text, textColor) ?? text.white, size: textSize };
    if (!customList.length) return <DateWheels {...props} look={look} />;
    return (
      <ListWheel
        {...props}
        look={look}
        customList={customList}
        band={props.isShowSelectBackground ? card.black02 : undefined}
      />
    );
  },
);

interface ListWheelProps extends DateTimePickerProps {
  accessibilityLabel?: string;
  customList: readonly string[];
  band?: string;
  look: WheelLook;
}

function ListWheel({ customList: texts, selectedItem = '', look, ...props }: ListWheelProps) {
  const [chosen, choose] = useChoice(selectedItem);
  return (
    <Wheel
      {...look}
      label={props.accessibilityLabel ?? 'Options'}
      texts={texts}
      index={Math.max(0, texts.indexOf(chosen))}
      onIndex={(index) => {
        const text = texts[index]!;
        choose(text);
        props.onCustomItemChange?.(text);
      }}
      band={props.band}
    />
  );
}

const labels = { date: 'Day', month: 'Month', year: 'Year', hour: 'Hour', minute: 'Minute' };

interface DateWheelsProps extends Omit<DateTimePickerProps, 'customList'> {
  look: WheelLook;
}

function DateWheels({ format = 'dmy', mode = 'date', minDate, maxDate, look, ...props }: DateWheelsProps) {
  const [now] = useState(() => dayjs());
  const bounds = boundsOf(minDate, maxDate);
  const given = props.selectedDate ? readDate(props.selectedDate) : now;
  const [chosen, choose] = useChoice((given.isValid() ? given : now).valueOf());
  const date = within(dayjs(chosen), bounds);
  const parts = partsOf(mode, format);
  const day = useRef(date.date());

  const turn = (part: Part, value: number, isOnWay: boolean) => {
    // a wheel that passes February must not lose the 31st
    if (!isOnWay || part === 'date') day.current = part === 'date' ? value : date.date();
    const next = within(turned(turned(date, part, value), 'date', day.current), bounds);
    choose(next.valueOf());
    props.onDateChange?.(next.format(mode === 'date' ? 'YYYY-MM-DD' : 'YYYY-MM-DDTHH:mm'));
  };
  return (
    <View style={{ flexDirection: 'row' }}>
      {parts.map((part) => {
        const { values, texts } = entriesOf(part, bounds, parts.length > 3);
        return (
          <Wheel
            key={part}
            {...look}
            label={labels[part]}
            texts={texts}
            index={values.indexOf(date.get(part))}
            onIndex={(index, isOnWay) => turn(part, values[index]!, isOnWay)}
            isOffered={(index) => isOffered(date, part, values[index]!, bounds)}
            style={{ flex: part === 'month' && parts.length <= 3 ? 2 : 1 }}
          />
        );
      })}
    </View>
  );
}
