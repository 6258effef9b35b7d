import { navigatePop } from '@/core/navigation/navigation';
import { entries, setEntries } from '@/data/store/entries';

/** The form that asks whether the user holds a public office lies above the page that opened it. */
export function pmlaPop() {
  navigatePop(entries().is_pmla_form_open ? 2 : 1);
  setEntries({ is_pmla_form_open: false });
}
