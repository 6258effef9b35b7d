import { compare } from '@/core/money/decimal';
import { abbreviate } from '@/core/money/format';
import { useWidth } from '@/core/react/useWidth';
import { Card } from '@/design-system/basics/Card';
import { Grid } from '@/design-system/basics/Grid';
import { Hr } from '@/design-system/basics/Hr';
import { RealtimeTextComponent, type RealtimeTextProps } from '@/design-system/basics/RealtimeTextComponent';
import { TableContainer } from '@/design-system/basics/TableContainer';
import { TableRow, type TableRowProps } from '@/design-system/basics/TableRow';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { isLong } from './kit/figures';

type Value = string | number;
interface Level {
  price?: Value;
  qty?: Value;
}

export interface RealtimeMarketDepthProps {
  /** As many rows as there are here; the store may bring newer figures for them. */
  bid?: readonly Level[];
  ask?: readonly Level[];
  /** Store paths of the live levels, and the names of their fields for price and quantity. */
  bidValueStateKey?: string;
  bidPriceKey?: string;
  bidQtyKey?: string;
  askValueStateKey?: string;
  askPriceKey?: string;
  askQtyKey?: string;
  totBuyQty?: Value;
  totBuyQtyStateKey?: string;
  totSellQty?: Value;
  totSellQtyStateKey?: string;
  leftTitleOne?: string;
  leftTitleTwo?: string;
  rightTitleOne?: string;
  rightTitleTwo?: string;
  backgroundColor?: CardColour;
  /** Colour of the line between the two sides. */
  borderColor?: CardColour;
  disbaleBottomBorder?: boolean;
  rowProps?: TableRowProps;
  textProps?: RealtimeTextProps;
}

/**
 * The order book of an asset: open offers to buy and to sell. When a figure changes, only its own text renders again.
 */
export const RealtimeMarketDepth = widget<RealtimeMarketDepthProps>('RealtimeMarketDepth', {}, (book) => {
  const { backgroundColor = 'black01', borderColor = 'black18' } = book;
  const shared = {
    hasRule: !book.disbaleBottomBorder,
    rowProps: book.rowProps,
    textProps: book.textProps,
    row: useStacked(book) ? stacked : figures,
  };
  return (
    <Card color={backgroundColor}>
      <Grid horizontalGap={0} verticalGap={0} applyBorderInBetween borderColor={borderColor}>
        <Side
          {...shared}
          titles={[book.leftTitleOne ?? 'Bid Price', book.leftTitleTwo ?? 'Qty']}
          color="marketUp"
          levels={book.bid}
          path={book.bidValueStateKey}
          priceKey={book.bidPriceKey}
          quantityKey={book.bidQtyKey}
          total={{ value: book.totBuyQty, stateKey: book.totBuyQtyStateKey }}
        />
        <Side
          {...shared}
          titles={[book.rightTitleOne ?? 'Ask Price', book.rightTitleTwo ?? 'Qty']}
          color="error"
          levels={book.ask}
          path={book.askValueStateKey}
          priceKey={book.askPriceKey}
          quantityKey={book.askQtyKey}
          total={{ value: book.totSellQty, stateKey: book.totSellQtyStateKey }}
        />
      </Grid>
    </Card>
  );
});

interface SideProps {
  titles: readonly [price: string, quantity: string];
  /** Colour of the quantities. */
  color: 'marketUp' | 'error';
  levels?: readonly Level[];
  path?: string;
  priceKey?: string;
  quantityKey?: string;
  total: RealtimeTextProps;
  /** The look of each row. */
  row: TableRowProps;
  hasRule: boolean;
  rowProps?: TableRowProps;
  textProps?: RealtimeTextProps;
}

/** Each figure is as wide as it needs: an amount is never cut. */
const figures: TableRowProps = {
  cellWidths: ['auto', 'auto'],
  cellProps: [{ pr: '1b' }, { style: { flexGrow: 1 } }],
  flexWrap: 'wrap',
};
/** Where a price has no room for its quantity beside it. */
const stacked: TableRowProps = { ...figures, cellWidths: ['100%', '100%'] };

/** Pixels that a digit takes, and those of a side that hold no text. */
const DIGIT = 7;
const EDGES = 44;

/** Whether any level of either side needs two lines. Then all have two, so that both sides keep their rows in line. */
function useStacked({ bid = [], ask = [] }: RealtimeMarketDepthProps) {
  const room = useWidth() / 2 - EDGES;
  return [...bid, ...ask].some(
    ({ price = '', qty = '' }) => `${price}${shortened(qty)}`.length * DIGIT > room,
  );
}

/** Abbreviates a long quantity, because only the rough size of an offer matters. */
const shortened = (quantity: Value) =>
  isLong(quantity) && compare(quantity, 100_000) >= 0 ? abbreviate(quantity, { precision: 2 }) : quantity;

function Quantity({ value, stateKey, ...look }: RealtimeTextProps) {
  const live = useLive(stateKey, value);
  return <RealtimeTextComponent {...look} value={shortened(live as Value)} />;
}

function Side({
  levels = [],
  path,
  priceKey = 'price',
  quantityKey = 'qty',
  textProps,
  row,
  ...side
}: SideProps) {
  const look = { variant: 'label2', weight: 700, ...textProps } as const;
  const heading = (value: string, more?: RealtimeTextProps) => (
    <RealtimeTextComponent color="grey12" numberOfLines={1} {...more} {...look} value={value} />
  );
  // without a rule above the total, the last row has a line below it
  const ruled = side.hasRule ? -1 : levels.length - 1;
  const live = (i: number, key: string) => path && `${path}[${i}].${key}`;
  return (
    <TableContainer>
      <TableRow {...row} hasBorder={false}>
        {heading(side.titles[0])}
        {heading(side.titles[1], right)}
      </TableRow>
      {levels.map(({ price, qty }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a level is its place in the book
        <TableRow key={i} {...row} hasBorder={i === ruled} {...side.rowProps}>
          <RealtimeTextComponent value={price ?? '--'} stateKey={live(i, priceKey)} {...look} />
          <Quantity
            value={qty ?? '--'}
            stateKey={live(i, quantityKey)}
            color={side.color}
            {...right}
            {...look}
          />
        </TableRow>
      ))}
      {side.hasRule && <Hr color="black18" />}
      <TableRow {...figures} hasBorder={false} pt="4b">
        {heading('Total')}
        <Quantity value={side.total.value ?? '--'} stateKey={side.total.stateKey} {...right} {...look} />
      </TableRow>
    </TableContainer>
  );
}

const right = { textAlign: 'right' } as const;
