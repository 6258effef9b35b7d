import { node } from '@/core/nodes';
import { fromCode, named, type Samples } from '@/design-system/frame/samples';
import { useExpressionHook } from '@/sdui/hooks/expressions';
import { ExpressionButton, ExpressionText } from './ExpressionWidgets';
import { LocalExpressionButton, LocalExpressionCard, LocalExpressionText } from './LocalExpression';

const lots = (expressionKey: string) => ({
  useExpression: useExpressionHook,
  hookParams: node('text', { expression: 'gallery_lots_main_exp * 50 + " shares"', expressionKey }),
});

export const samples: Samples = {
  title: 'Texts, cards and buttons that compute',
  about: 'They follow the component state. Enter a number of lots.',
  nodes: [
    node('input', {
      placeholder: 'Lots',
      type: 'number',
      actions: {
        onChange: { name: 'updateComponentState', stateKey: 'gallery_lots_main', useCallbackValue: true },
      },
    }),
    named(
      'By expressions of their own',
      fromCode(LocalExpressionText, {
        children: 'No lots yet',
        color: 'white',
        attributesFromRedux: {
          children: 'gallery_lots_main + " lots"',
          color: 'gallery_lots_main > 9 ? "error" : ""',
        },
      }),
      fromCode(LocalExpressionCard, {
        p: 'sm',
        attributesFromRedux: {
          children: 'gallery_lots_main > 9 ? "At most 9 lots" : "Within the limit"',
          color: 'gallery_lots_main > 9 ? "error" : "black02_blue10"',
        },
      }),
      fromCode(LocalExpressionButton, {
        title: 'Buy',
        isButtonFluid: true,
        attributesFromRedux: {
          title: '"Buy " + gallery_lots_main + " lots"',
          disabled: 'gallery_lots_main > 9',
        },
      }),
    ),
    named(
      'By a data hook',
      fromCode(ExpressionText, lots('children')),
      fromCode(ExpressionButton, { ...lots('title'), title: 'Buy', isButtonFluid: true }),
    ),
  ],
  state: { gallery_lots_main: { value: '12', error: '' } },
};
