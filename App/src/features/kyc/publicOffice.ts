import { navigatePop } from '@/core/navigation/navigation';
import { getLocalState, updateLocalState } from '@/sdui/kit/componentState';

/** The form that asks whether the user holds a public office lies above the page that opened it. */
export function pmlaPop() {
  navigatePop(getLocalState('is_pmla_form_open') ? 2 : 1);
  updateLocalState('is_pmla_form_open', false);
}
