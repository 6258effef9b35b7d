import { useState } from 'react';
import { View } from 'react-native';
import { ordinal } from '@/core/dates';
import { withNumbers } from '@/core/money/parse';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { space } from '@/design-system/theme/spacing';
import { DaysOfMonth, type InstalmentDay } from './DaysOfMonth';
import { useChoice } from './useChoice';

export interface SIPDateInputProps {
  label?: string;
  /** The day that is chosen at first, and again when this changes. */
  defaultValue?: number;
  /** The calendar has the days of `sipEnabledDates` in place of 1 to 28. */
  isCustomSIPDates?: boolean;
  sipEnabledDates?: readonly InstalmentDay[];
  showSelectedDateMessage?: boolean;
  isDisabled?: boolean;
  /** A press on a day closes the calendar, unless `showConfirmButton` is set. */
  hideOnDateClick?: boolean;
  /** Adds a button that confirms the marked day and closes the calendar. Until then, the day does not change. */
  showConfirmButton?: boolean;
  buttonTitle?: string;
  /** Gets each day that the user presses. */
  onDateSelect?: (day: number) => void;
  onConfirmDateSelect?: (day: number) => void;
  /** The calendar has opened, or a choice has closed it. */
  onEdit?: (isEditing: boolean) => void;
  labelAccessLabel?: string;
  pillsLabelAccessLabel?: string;
  sipAccessLabel?: string;
  sipDateAccessLabel?: string;
}

const everyMonth = Array.from({ length: 28 }, (_, i): InstalmentDay => ({ data: i + 1 }));

/** The day of the month on which a plan takes its instalment. */
export const SIPDateInput = widget<SIPDateInputProps>(
  'SIPDateInput',
  { kinds: { defaultValue: 'number' } },
  ({ label = 'SIP Repeats On', defaultValue = 2, hideOnDateClick = true, children, ...props }) => {
    const { showConfirmButton = false, showSelectedDateMessage = true } = props;
    const [isOpen, setOpen] = useState(false);
    const [day, choose] = useChoice(defaultValue);
    /** The day that is marked in the open calendar. */
    const [marked, mark] = useState(day);
    const days = props.isCustomSIPDates
      ? (props.sipEnabledDates ?? []).map((each) => withNumbers(each, 'data'))
      : everyMonth;

    const close = () => {
      props.onEdit?.(false);
      setOpen(false);
    };
    const press = (pressed: number) => {
      mark(pressed);
      if (!showConfirmButton) choose(pressed);
      props.onDateSelect?.(pressed);
      if (hideOnDateClick && !showConfirmButton) close();
    };
    const confirm = () => {
      choose(marked);
      props.onConfirmDateSelect?.(marked);
      close();
    };
    return (
      <View style={{ gap: space(2) }}>
        <Text
          variant="title3"
          weight={700}
          color="grey01_black04"
          accessibilityLabel={props.labelAccessLabel}
        >
          {label}
        </Text>
        <Card
          testId={props.testId}
          borderColor="black02"
          radius="sm"
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          px="sm"
          py="xs"
        >
          <Text variant="label2">{`${ordinal(day)} of every month`}</Text>
          <Pills
            label="Edit Date"
            variant="ghost"
            hasGhostPadding={false}
            isDisabled={props.isDisabled}
            accessibilityLabel={props.pillsLabelAccessLabel}
            onClick={() => {
              mark(day);
              setOpen(true);
              props.onEdit?.(true);
            }}
          />
        </Card>
        <BottomSheet isVisible={isOpen} onClose={() => setOpen(false)}>
          <View style={{ gap: space(6) }}>
            <Text variant="header3" weight={700} accessibilityLabel={props.sipAccessLabel}>
              SIP Instalment Date
            </Text>
            <DaysOfMonth days={days} marked={marked} onPress={press} />
            {showSelectedDateMessage && (
              <Text
                variant="label2"
                weight={700}
                color="grey01_black04"
                textAlign="center"
                accessibilityLabel={props.sipDateAccessLabel}
              >
                {`Your SIP repeats on ${ordinal(marked)} of every month`}
              </Text>
            )}
            {children}
            {showConfirmButton && (
              <Button
                title={props.buttonTitle}
                isButtonFluid
                // the current day may no longer be available
                disabled={!days.some(({ data, isEnabled }) => data === marked && isEnabled !== false)}
                onClick={confirm}
              />
            )}
          </View>
        </BottomSheet>
      </View>
    );
  },
);
