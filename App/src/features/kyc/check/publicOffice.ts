import { navigatePop } from '@/core/navigation/navigation';
import { entries, setEntries } from '@/data/store/entries';

/**
 * Goes back. From the form that asks whether the user holds a public office, this also closes the page that opened it.
 */
export function pmlaPop() {
  navigatePop(entries().is_pmla_form_open ? 2 : 1);
  setEntries({ is_pmla_form_open: false });
}
