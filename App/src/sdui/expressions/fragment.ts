import { fragment } from '@/core/layout';
import {
  useCustomExpression,
  useExpressionHook,
  useMathExpression,
  useRegexExpression,
} from '@/sdui/hooks/expressions';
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
  hooks: {
    customExpression_main: useCustomExpression,
    expression_main: useExpressionHook,
    ie_trade_assetCard_main: useExpressionHook,
    math_expression_main: useMathExpression,
    regex_main: useRegexExpression,
    useCustomExpression_main: useCustomExpression,
  },
});
