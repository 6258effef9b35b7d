/*
 * Holds example layouts for the input widgets as plain data, in the form in which a page describes
 * its nodes. Small helpers build the nodes that occur repeatedly, and the list at the end puts
 * them in order. A type must match a registered component name exactly, since nothing here refers
 * to the widgets themselves.
 */
import type { Page } from '@/core/layout';

type Attributes = Page['attributes'];

/**
 * Takes the type first and the attributes later, so one call yields a short builder for many nodes
 * of that type.
 */
const node =
  (type: Page['type']) =>
  (attributes: Attributes): Page => ({ type, attributes });
const footer = node('footerCard');
const info = node('infoBox');
/**
 * The row has 4 places, so typed should lie between 0 and 4; dots(2) shows it half filled.
 */
const dots = (typed: number): Page => ({
  type: 'pinInput',
  attributes: { numberOfPins: 4, numberOfActivePins: typed },
});

const card = (text: string): Page => ({
  type: 'cardContainer',
  attributes: { color: 'black02_blue10', p: 'sm' },
  subComponents: [{ type: 'text', attributes: { text, weight: 700 } }],
});

/**
 * The counts in the two pin rows are constants, so typing on the keypad below does not fill them.
 * The code inputs show three states in turn: empty, loading with a value, and a value in the error
 * colour.
 */
export const inputSamples: readonly Page[] = [
  dots(0),
  dots(2),
  {
    type: 'numKeypad',
    attributes: {
      actions: {
        onChange: {
          name: 'updateInput',
          params: { length: 4, reduxAction: 'authPin', reduxState: 'authReducer.authPin' },
        },
      },
    },
  },
  { type: 'codeInput', attributes: { placeholder: 'Voucher code' } },
  { type: 'codeInput', attributes: { value: 'DIWALI50', isLoading: true } },
  { type: 'codeInput', attributes: { value: 'WRONG', color: 'error' } },

  { type: 'dualToneText', attributes: { text: 'Rewards', variant: 'header2' } },
  info({ text: 'Your order will be placed when the market opens.' }),
  info({ text: 'PIN entered does not match! Please re-enter the same PIN.', cardColor: 'error' }),
  info({
    variant: 'secondary',
    title: 'Why do we ask?',
    text: 'The law wants us to know who invests.',
    cardColor: 'black02_blue10',
  }),
  {
    type: 'cardContainer',
    attributes: { radius: 'zero' },
    subComponents: [
      card('Bitcoin'),
      footer({
        text: 'Earn up to <J>7 % a year</J> on it',
        rightIcon: 'right_arrow_white',
        defaultBackgroundBox: true,
      }),
    ],
  },
  footer({ text: '<J>New:</J> transfers at night', textSecColor: 'green11', textColor: 'grey01_black04' }),
  {
    type: 'textBox',
    attributes: {
      text: 'The bank has refused the payment. Press to read more.',
      color: 'error',
      isReadMore: true,
    },
  },
];
