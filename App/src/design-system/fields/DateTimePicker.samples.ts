/*
 * Shows the picker as a date between two limits, a month, a time and a list of texts. The first
 * starts on the 31st, so turning its month wheel shows what happens in shorter months.
 */
import { node } from '@/core/nodes';
import { named, type Samples } from '@/design-system/frame/samples';

/**
 * Must contain the sample's `selectedItem`; a text that is not found would put the wheel on the
 * first entry.
 */
const years = ['2021-22', '2022-23', '2023-24', '2024-25', '2025-26'];

export const samples: Samples = {
  title: 'Date and time picker',
  about: 'Wheels that a finger, a mouse and the arrow keys turn. Pale entries lie beyond the limits.',
  nodes: [
    named(
      'A date, until today’s date eighteen years ago',
      node('dateTimePicker', { selectedDate: '2001-01-31', minDate: '1940-01-01', maxDate: '2008-12-20' }),
    ),
    named('A month', node('dateTimePicker', { format: 'my', selectedDate: '2026-02-01' })),
    named('A time', node('dateTimePicker', { mode: 'time', selectedDate: '2026-02-01T09:30' })),
    named(
      'One of several texts',
      node('dateTimePicker', { customList: years, selectedItem: '2024-25', isShowSelectBackground: true }),
    ),
  ],
};
