/*
 * Offers a searchable list of states while the store entry `showStateSelection` is true; closing
 * the list sets that entry to false. The picked option waits in local state until the user
 * submits, and then its value goes to `onSubmit` as a string. Submitting without a choice does
 * nothing.
 */
import { useMemo, useState } from 'react';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { AutoComplete, type Option } from '@/design-system/fields/AutoComplete';
import { useTheme } from '@/design-system/theme/useTheme';
import { statesOf } from './states';

/** Asks for the state that the user lives in, before they buy for the first time. */
export function StateSheet({ onSubmit }: { onSubmit: (state: string) => unknown }) {
  const isVisible = useStore((_, entry) => entry('showStateSelection') === true);
  const { theme } = useTheme();
  const options = useMemo(() => statesOf(theme), [theme]);
  // A change of theme builds new options, so the selected one is looked up again by value instead
  // of being passed on from here.
  const [chosen, choose] = useState<Option>();
  return (
    <AutoComplete
      isVisible={isVisible}
      onClose={() => setEntries({ showStateSelection: false })}
      label="Select your State"
      subTitle="For compliance purposes, we need you to confirm your state of residence as per the address mentioned in your government-issued ID."
      searchPlaceholder="Search your State"
      listLabel="List of States"
      popularLabel="Popular States"
      options={options}
      selectedValue={options.find(({ value }) => value === chosen?.value)}
      onSelect={choose}
      onSubmit={() => chosen && onSubmit(String(chosen.value))}
    />
  );
}
