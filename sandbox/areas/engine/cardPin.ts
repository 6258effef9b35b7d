/*
 * Builds a keypad section in which one state entry holds the typed digits. The keypad writes the
 * entry, two texts derive their words from it, and a flag beside it controls the button.
 * `cardPinState` supplies the starting values of both.
 */
import { button, fed, node, note } from '@/core/nodes';
import { row, section, strong, tile } from '../../parts';

/**
 * Also pasted into an expression, so it must stay a plain identifier. "120" gives "3 digits to go"
 * and "Easy to guess", while "210" is hard to guess.
 */
const PIN = 'account_cardPin';

/** A keypad whose digits are shown and checked in texts, and switch a button on. */
export const cardPin = section(
  'A PIN for your card',
  tile(
    row(
      fed('useCustomExpression_main', note('Six digits'), {
        isExpression: true,
        expressionParams: [PIN],
        expressions: { text: `${PIN}.length < 6 ? 6 - ${PIN}.length + " digits to go" : "Complete"` },
      }),
      fed(
        'regex_main',
        strong('', {
          expression: '^(12|11|00)',
          stateKey: PIN,
          success: { text: 'Easy to guess' },
          failure: { text: 'Hard to guess' },
        }),
      ),
    ),
    node(
      'numKeypad',
      {
        actions: {
          onChange: {
            name: 'numPadChange',
            params: { stateIdentifier: PIN, buttonDisableState: 'account_isPinOff' },
          },
        },
      },
      fed(
        'updateAttributes_main',
        button('Set this PIN', {
          name: 'handleShowToast',
          params: { toastType: 'positive', message: 'Your card has a new PIN' },
        }),
        { mapper: { disabled: 'account_isPinOff' } },
      ),
    ),
  ),
);

/**
 * The flag starts as true, which keeps the button disabled.
 */
export const cardPinState = { [PIN]: '', account_isPinOff: true };
