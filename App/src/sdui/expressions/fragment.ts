/*
 * Bundles the widget that resolves state expressions with the actions for form input, each under
 * its own name.
 */
import { fragment } from '@/core/layout';
import { applyFormValidations, onInputChange, onInputChangeV2 } from './inputActions';
import { ResolveStateExpressions } from './ResolveStateExpressions';

export const expressions = fragment({
  components: {
    resolveStateExpressions: () => ResolveStateExpressions,
  },
  actions: {
    applyFormValidations,
    onInputChange,
    onInputChangeV2,
  },
});
