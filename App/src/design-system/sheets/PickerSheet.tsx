import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { readDate } from '@/core/dates';
import { Button } from '@/design-system/basics/Button';
import { DateTimePicker, type DateTimePickerProps } from '@/design-system/fields/DateTimePicker';
import { boundsOf, within } from '@/design-system/fields/dateWheels';
import { BottomSheet } from './BottomSheet';

interface PickerSheetProps
  extends Pick<DateTimePickerProps, 'format' | 'minDate' | 'maxDate' | 'customList'> {
  isOpen: boolean;
  /** Names the choice for screen readers. */
  label: string;
  /** Where the wheels stand at first. Otherwise that is today, or the first text of the list. */
  value: string | undefined;
  /** Gets a text of the list, or a day such as "2026-03-31". The sheet closes by itself. */
  onConfirm: (value: string) => unknown;
  onClose: () => void;
}

/** A sheet with wheels for a day, or for a text from a list. The choice only counts after a press on "Confirm". */
export function PickerSheet({ isOpen, label, value, onConfirm, onClose, ...wheels }: PickerSheetProps) {
  const { customList: texts, minDate, maxDate } = wheels;
  const [turned, turn] = useState<string>();
  useEffect(() => {
    if (!isOpen) turn(undefined);
  }, [isOpen]);

  // without turning a wheel, the user confirms what the wheels show at first
  const date = value ? readDate(value) : dayjs();
  const first = texts
    ? (texts.find((text) => text === value) ?? texts[0])
    : within(date.isValid() ? date : dayjs(), boundsOf(minDate, maxDate)).format('YYYY-MM-DD');
  const chosen = turned ?? first;
  return (
    <BottomSheet isVisible={isOpen} onClose={onClose} accessibilityLabel={label}>
      <View style={{ gap: 24 }}>
        <DateTimePicker
          {...wheels}
          accessibilityLabel={label}
          selectedDate={texts ? undefined : chosen}
          onDateChange={turn}
          selectedItem={texts && chosen}
          onCustomItemChange={turn}
        />
        <Button
          title="Confirm"
          isButtonFluid
          disabled={!chosen}
          onClick={() => {
            onConfirm(chosen!);
            onClose();
          }}
        />
      </View>
    </BottomSheet>
  );
}
