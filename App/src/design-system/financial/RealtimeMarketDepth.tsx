import { Card } from '@/design-system/basics/Card';
import { Grid } from '@/design-system/basics/Grid';
import { Hr } from '@/design-system/basics/Hr';
import { RealtimeTextComponent, type RealtimeTextProps } from '@/design-system/basics/RealtimeTextComponent';
import { TableContainer } from '@/design-system/basics/TableContainer';
import { TableRow, type TableRowProps } from '@/design-system/basics/TableRow';
import { widget } from '@/design-system/frame/widget';
import type { CardColour } from '@/design-system/theme/vocabulary';

type Value = string | number;
interface Level {
  price?: Value;
  qty?: Value;
}

export interface RealtimeMarketDepthProps {
  /** As many rows as there are here; the store may bring newer figures for them. */
  bid?: readonly Level[];
  ask?: readonly Level[];
  /** Store paths of the live levels, and the names that these have for price and quantity. */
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
  /** Between the two sides. */
  borderColor?: CardColour;
  disbaleBottomBorder?: boolean;
  rowProps?: TableRowProps;
  textProps?: RealtimeTextProps;
}

/** What others want to buy and to sell, and at which prices. A figure that moves repaints alone. */
export const RealtimeMarketDepth = widget<RealtimeMarketDepthProps>('RealtimeMarketDepth', {}, (book) => {
  const { backgroundColor = 'black01', borderColor = 'black18' } = book;
  const shared = {
    hasRule: !book.disbaleBottomBorder,
    rowProps: book.rowProps,
    textProps: book.textProps,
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
  /** Of the quantities. */
  color: 'marketUp' | 'error';
  levels?: readonly Level[];
  path?: string;
  priceKey?: string;
  quantityKey?: string;
  total: RealtimeTextProps;
  hasRule: boolean;
  rowProps?: TableRowProps;
  textProps?: RealtimeTextProps;
}

const halves = ['50%', '50%'] as const;

function Side({ levels = [], path, priceKey = 'price', quantityKey = 'qty', textProps, ...side }: SideProps) {
  const cell = ({ value = '--', ...content }: RealtimeTextProps) => (
    <RealtimeTextComponent
      variant="label2"
      weight={700}
      numberOfLines={1}
      value={value}
      {...content}
      {...textProps}
    />
  );
  const heading = (value: string, look?: RealtimeTextProps) => cell({ value, color: 'grey12', ...look });
  // the last row has a line of its own where there is no rule
  const ruled = side.hasRule ? -1 : levels.length - 1;
  const live = (i: number, key: string) => path && `${path}[${i}].${key}`;
  return (
    <TableContainer>
      <TableRow cellWidths={halves} hasBorder={false}>
        {heading(side.titles[0])}
        {heading(side.titles[1], right)}
      </TableRow>
      {levels.map(({ price, qty }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a level is its place in the book
        <TableRow key={i} cellWidths={halves} hasBorder={i === ruled} {...side.rowProps}>
          {cell({ value: price, stateKey: live(i, priceKey) })}
          {cell({ value: qty, stateKey: live(i, quantityKey), color: side.color, ...right })}
        </TableRow>
      ))}
      {side.hasRule && <Hr color="black18" />}
      <TableRow cellWidths={['33%', '67%']} hasBorder={false} pt="4b">
        {heading('Total')}
        {cell({ ...side.total, ...right })}
      </TableRow>
    </TableContainer>
  );
}

const right = { textAlign: 'right' } as const;
