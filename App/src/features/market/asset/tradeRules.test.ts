/*
 * Checks `rulesFor` on rules written by hand, so nothing is loaded. Each row holds the rules and
 * then what they mean for `btc`: the warning, whether buying is closed and whether selling is
 * closed.
 */
import { expect, test } from 'vitest';
import { rulesFor } from './tradeRules';

const open = { isActive: true };
/**
 * One minute ahead, but in seconds, whereas `active_till` below is in milliseconds. Both forms,
 * and an ISO text, must be understood as a moment still to come.
 */
const inSeconds = Date.now() / 1000 + 60;
const warning = { is_active: true, active_till: Date.now() + 1000, message: 'Take care' };

// `inr_btc` decides about buying and `btc_inr` about selling. A list without the pair closes it,
// but no list at all leaves both open.
test.each([
  ['before anything is known', {}, [undefined, false, false]],
  ['that is open', { offers: { inr_btc: open, btc_inr: open } }, [undefined, false, false]],
  [
    'that can only be sold',
    { offers: { inr_btc: { isActive: false }, btc_inr: open } },
    [undefined, true, false],
  ],
  ['that nobody has listed', { offers: { inr_eth: open } }, [undefined, true, true]],
  ['with a warning', { warnings: { BTC_INR: warning } }, ['Take care', false, false]],
  [
    'with a warning whose end is given in seconds',
    { warnings: { BTC_INR: { ...warning, active_till: inSeconds } } },
    ['Take care', false, false],
  ],
  [
    'with a warning whose end is a timestamp of the document store',
    { warnings: { BTC_INR: { ...warning, active_till: new Date(inSeconds * 1000).toISOString() } } },
    ['Take care', false, false],
  ],
  ['when another one has a warning', { warnings: { ETH_INR: warning } }, [undefined, false, false]],
  ['after a warning', { warnings: { BTC_INR: { ...warning, active_till: 1 } } }, [undefined, false, false]],
  ['switched off', { warnings: { BTC_INR: { ...warning, is_active: false } } }, [undefined, false, false]],
])('the rules for a coin %s', (_, rules, [warning, isBuyClosed, isSellClosed]) => {
  expect(rulesFor('btc', rules)).toEqual({ warning, isBuyClosed, isSellClosed });
});
