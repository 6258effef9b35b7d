/*
 * Builds the samples for titled fields: an amount bound to the store, a quantity with a switch, a
 * field with icons and a disabled one. The amount reads its text and its error from the paths in
 * `kept`, and the `state` of the samples fills the entry to which these paths point. The other
 * fields carry fixed values.
 */
import type { ActionRequest } from '@/core/layout';
import { node } from '@/core/nodes';
import { named, press, type Samples } from '@/design-system/frame/samples';

/**
 * Names the entry in both paths, in the change action and in the starting state. These must agree,
 * or the field would read a place that the state below does not fill.
 */
const entry = 'gallery_deposit';
/**
 * The text at `stateKey` is shown instead of `value`, so the field opens with 2,50,000 and not
 * empty.
 */
const kept = {
  value: '',
  stateKey: `localState.componentState.${entry}.value`,
  errorMessageStateKey: `localState.componentState.${entry}.error`,
};
/**
 * The starting amount of 2,50,000 lies above this `max` of 100000, which fits the error that the
 * sample state already holds.
 */
const onChange: ActionRequest = {
  name: 'onInputChangeV2',
  params: {
    stateIdentifier: entry,
    inputType: 'number',
    shouldNotUseAvoidKeyboardInput: true,
    validations: { max: 100000, maxErrorMessage: 'You can add ₹1,00,000 at most' },
  },
};
const actions = { onChange: { name: 'updateComponentState', identifiers: {} } } as const;

export const samples: Samples = {
  title: 'Titled fields',
  about: 'A title, a frame with room for icons and a switch, and notes below.',
  state: { [entry]: { value: '2,50,000', error: 'You can add ₹1,00,000 at most' } },
  nodes: [
    named(
      'An amount with its limits',
      node('textInput', {
        ...kept,
        title: 'Amount',
        isLocalisedInput: true,
        precision: 2,
        prefix: '₹',
        placeholder: '0',
        variant: 'wallet',
        subTextLeftLabel: 'Wallet:',
        subTextLeftValue: '₹1,12,500.50',
        subTextRight: 'Min: ₹100 | Max: ₹1,00,000',
        actions: { onChange },
      }),
    ),
    named(
      'A quantity that can be switched to rupees',
      node('textInput', {
        title: 'Quantity',
        value: '0.0125',
        isLocalisedInput: true,
        precision: 8,
        switchLabel: 'BTC',
        actions: { ...actions, onSwitchPress: press.onClick },
      }),
    ),
    named(
      'With icons, and something to do at the end of its title',
      node('textInput', {
        title: 'UPI ID',
        value: '',
        placeholder: 'name@bank',
        size: 'sm',
        icon: 'upi',
        rightIconProps: { name: 'info_grey', size: 'xs' },
        topRightPillTitle: 'Where is it?',
        actions: { ...actions, onRightIconClick: press.onClick, topRightPillOnClick: press.onClick },
      }),
    ),
    named(
      'Disabled',
      node('textInput', { title: 'Name on the account', value: 'Asha Rao', size: 'sm', isDisabled: true }),
    ),
  ],
};
