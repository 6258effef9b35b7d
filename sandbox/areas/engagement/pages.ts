import { button, fed, node, note } from '@/core/nodes';
import { row, section, strong, tile } from '../../parts';

/**
 * Used as the key of the state and also written into the expressions as a variable, so it has to
 * remain a valid identifier.
 */
const VOUCHER = 'account_voucher';
/**
 * The keypad writes the digits into the state, and the other nodes follow it: after four digits
 * the note says 2 digits to go, after six it says Complete. A code that starts with 9 shows ₹500,
 * others ₹100.
 */
export const voucher = section(
  'Voucher',
  tile(
    fed('customExpression_main', node('pinInput', { numberOfPins: 6, numberOfActivePins: 0 }), {
      isExpression: true,
      allowFalsy: true,
      expressionParams: [VOUCHER],
      expressions: { numberOfActivePins: `${VOUCHER}.length` },
    }),
    row(
      fed('useCustomExpression_main', note('Six digits'), {
        isExpression: true,
        expressionParams: [VOUCHER],
        expressions: { text: `${VOUCHER}.length < 6 ? 6 - ${VOUCHER}.length + " digits to go" : "Complete"` },
      }),
      fed(
        'regex_main',
        strong('', {
          expression: '^9',
          stateKey: VOUCHER,
          success: { text: 'Worth ₹500' },
          failure: { text: 'Worth ₹100' },
        }),
      ),
    ),
    node(
      'numKeypad',
      {
        actions: {
          onChange: {
            name: 'numPadChange',
            params: { stateIdentifier: VOUCHER, buttonDisableState: 'account_isVoucherOff' },
          },
        },
      },
      fed(
        'updateAttributes_main',
        button('Redeem', {
          name: 'handleShowToast',
          params: { toastType: 'positive', message: 'The voucher is yours' },
        }),
        { mapper: { disabled: 'account_isVoucherOff' } },
      ),
    ),
  ),
);

/**
 * The button starts disabled. Both keys have to match the ones that the keypad and the button name
 * above.
 */
export const voucherState = { [VOUCHER]: '', account_isVoucherOff: true };
