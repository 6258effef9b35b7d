/*
 * Builds sample pages for input fields as plain layout data: nothing is drawn here, each node only
 * names a widget and its attributes. The small helpers shorten node types that appear repeatedly,
 * and `section` puts a heading and a sentence in front of the nodes that belong together. The
 * result is one constant list, put together when the module loads, so the samples keep no state of
 * their own.
 */
import type { Attributes, Page } from '@/core/layout';
import { box, node, text } from '@/core/nodes';
import { named, section } from '@/design-system/frame/sampleNodes';

const footer = (attributes: Attributes) => node('footerCard', attributes);
const info = (attributes: Attributes) => node('infoBox', attributes);
/**
 * The count of pins is fixed at 4, so `dots(2)` gives a half-filled PIN. The keypad sample below
 * has the same number as its `length`; change both together.
 */
const dots = (typed: number) => node('pinInput', { numberOfPins: 4, numberOfActivePins: typed });

/**
 * The order here is the order of the list.
 */
export const inputSamples: readonly Page[] = [
  section(
    'PIN and keypad',
    'The app brings its own keys, so that no keyboard learns the PIN.',
    dots(0),
    dots(2),
    node('numKeypad', {
      actions: {
        onChange: {
          name: 'updateInput',
          params: { length: 4, reduxAction: 'authPin', reduxState: 'authReducer.authPin' },
        },
      },
    }),
  ),
  section(
    'Code input',
    'A voucher, and what became of it.',
    node('codeInput', { placeholder: 'Voucher code' }),
    node('codeInput', { value: 'DIWALI50', isLoading: true }),
    node('codeInput', { value: 'WRONG', color: 'error' }),
  ),
  section(
    'Messages',
    'What a user should know before going on.',
    info({ text: 'Your order will be placed when the market opens.' }),
    info({ text: 'PIN entered does not match! Please re-enter the same PIN.', cardColor: 'error' }),
    info({
      variant: 'secondary',
      title: 'Why do we ask?',
      text: 'The law wants us to know who invests.',
      cardColor: 'black02_blue10',
    }),
    node('textBox', {
      text: 'The bank has refused the payment. Press to read more.',
      color: 'error',
      isReadMore: true,
    }),
  ),
  section(
    'Heading and footers',
    'Two tones in one line of text.',
    node('dualToneText', { text: 'Rewards', variant: 'header2' }),
    named(
      'Below a card',
      box(
        {},
        box({ color: 'black02_blue10', radius: 'md', p: 'sm' }, text('Bitcoin', { weight: 700 })),
        footer({
          text: 'Earn up to <J>7 % a year</J> on it',
          rightIcon: 'right_arrow_white',
          defaultBackgroundBox: true,
        }),
      ),
    ),
    named(
      'Alone',
      footer({
        text: '<J>New:</J> transfers at night',
        textSecColor: 'green11',
        textColor: 'grey01_black04',
      }),
    ),
  ),
];
