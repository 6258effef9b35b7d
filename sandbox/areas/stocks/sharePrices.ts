import { box, note } from '@/core/nodes';
import { checkedAmount, choice, page, pills, row, strong, tile, when, withFooter } from '../../parts';
import type { PageAnswer } from '../../server/area';
import { rupees } from '../../world/market';
import type { Paper } from '../../world/papers';
import { beginning, EMPTY, leading, shownPrice, toOrder, WARNING } from './sharePads';
import { sizeOf, type Terms } from './shareTerms';

const LIMIT = 'state_ie_trade_limit_textInput_main';
const TRIGGER = 'state_ie_trade_stop_loss_trigger_textInput_main';
const STOP_LIMIT = 'state_ie_trade_stop_loss_limit_textInput_main';
const PRICE_TYPE = 'attributes_ie_trade_stop_loss_price_pill_main';

/** The prices that the exchange accepts: within a fifth of the current one. */
export function band(paper: Paper) {
  const part = (share: number) => Number((paper.price() * share).toFixed(2));
  const [min, max] = [Math.max(0.05, part(0.8)), part(1.2)];
  return {
    min,
    minErrorMessage: `The lowest price allowed is ${rupees(min)}`,
    max,
    maxErrorMessage: `The highest price allowed is ${rupees(max)}`,
  };
}

const PRICE = { placeholder: 'Price' };
const known = ({ orderType, size }: Terms) => ({ orderType, size });

/** The page for the price of a limit order. */
export function limitPad(terms: Terms): PageAnswer {
  const { paper, isSale } = terms;
  const onClick = toOrder(terms, known(terms), { limitPrice: LIMIT });
  const [next, warning] = leading('ieLimitTradeButton', terms, onClick);
  return withFooter(
    page(
      'Set your price',
      ...beginning(paper, { [LIMIT]: EMPTY, [WARNING]: false }),
      tile(
        row(note(isSale ? 'You sell' : 'You buy'), strong(`${sizeOf(terms)} of ${paper.name}`)),
        shownPrice(paper),
        note(isSale ? 'Lowest selling price per share' : 'Highest buying price per share'),
        checkedAmount(LIMIT, band(terms.paper), PRICE),
      ),
      warning,
    ),
    next,
  );
}

/** The page for the prices of a stop-loss order. */
export function stopLossPad(terms: Terms): PageAnswer {
  const { paper } = terms;
  const entries = { trigger: TRIGGER, limitPrice: STOP_LIMIT, priceType: PRICE_TYPE };
  const [next, warning] = leading('ieSLTradeButton', terms, toOrder(terms, known(terms), entries));
  const below = {
    min: 0.05,
    minErrorMessage: 'Enter a price',
    max: Number((paper.price() * 0.999).toFixed(2)),
    maxErrorMessage: 'This must be below the current price',
  };
  return withFooter(
    page(
      'Stop-loss',
      ...beginning(paper, {
        [TRIGGER]: EMPTY,
        [STOP_LIMIT]: EMPTY,
        [PRICE_TYPE]: 'Market',
        [WARNING]: false,
      }),
      tile(
        row(note('You sell'), strong(`${sizeOf(terms)} of ${paper.name}`)),
        shownPrice(paper),
        note('Sell when the price falls to'),
        checkedAmount(TRIGGER, below, PRICE),
      ),
      box({ height: 24 }),
      tile(
        note('Then sell at'),
        pills(
          choice(PRICE_TYPE, 'Market', 'Market price'),
          choice(PRICE_TYPE, 'Limit', 'My price or better'),
        ),
        when(PRICE_TYPE, 'Limit', checkedAmount(STOP_LIMIT, below, { placeholder: 'Lowest price' })),
      ),
      warning,
    ),
    next,
  );
}
