import { useEffect, useState } from 'react';
import { AssetChart } from '@/charts/AssetChart';
import { CandleChart } from '@/charts/candles/CandleChart';
import { DAILY_RANGES, RANGES } from '@/charts/model/ranges';
import { parseAmount } from '@/core/money/parse';
import { hapticFeedback } from '@/core/platform/haptics';
import { useFocused } from '@/core/react/focus';
import { type AnyRecord, own } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import type { AssetGraphProps } from './AssetGraph';
import { type CoinPrices, dayFigures, fetchCoinPrices, rangeFigures } from './coinPrices';
import { EMPTY, FAILED } from './emptyTexts';
import { useRangeSeries } from './useRangeSeries';

/** The prices of one coin, or of one fund. */
export function CoinGraph({ category, symbol, precisionTypeDetails, ...props }: AssetGraphProps) {
  const { logServiceEvent: events = {}, shouldFetch = false, defaultGraphIndex = 0 } = props;
  const isCoin = category === 'CRYPTO';
  const [selected, select] = useState(RANGES[defaultGraphIndex] ? defaultGraphIndex : 0);
  const [isCandles, setCandles] = useState(false);
  const isFocused = useFocused();
  // a user who returns to the page sees the line again
  if (isCandles && !isFocused) setCandles(false);
  useEffect(() => {
    if (isFocused) hapticFeedback('soft');
  }, [isFocused]);

  const coin = useStore((_, entry) => ({
    name: entry(`allCoins.${symbol}.coin_name`),
    decimals: entry(`allCoins.${symbol}.coin_rate_precision`),
    isLTP: entry(`allCoins.${symbol}.is_ltp_enabled`) as boolean | undefined,
  }));
  const decimals = parseAmount(precisionTypeDetails?.price) ?? parseAmount(coin.decimals);

  const { key } = RANGES[selected]!;
  // which kind of price counts may be known only after a range has loaded: then that range is fetched again
  const priced = (range: string) => (coin.isLTP ? `${range} of trades` : range);
  const { series, kept, isLoading, hasFailed, refetch } = useRangeSeries<CoinPrices>({
    range: priced(isCandles ? `${key} candles` : key),
    isPassing: selected === 0,
    load: async (signal) =>
      shouldFetch || selected === 0
        ? fetchCoinPrices({ symbol, index: selected, isCandles, isLTP: coin.isLTP }, signal)
        : { index: selected, entry: { prices: [] } },
  });
  const { index, entry, candles } = series ?? { index: selected };
  const day = (own(kept, priced('day')) ?? kept.day)?.entry;
  // the page around the chart shows these figures; a covered page must not overwrite those of the visible one
  useEffect(() => {
    if (!isFocused) return;
    put('graph', {
      timeIndexHighLow: rangeFigures(index, entry, decimals),
      dayHighLow: dayFigures(day, decimals),
    });
  }, [isFocused, index, entry, day, decimals]);

  // the page of a fund shows the returns over the same range as the chart
  const isFund = category === 'MUTUAL_FUNDS';
  useEffect(() => {
    if (isFund && isFocused) put('graph', { percentChangeMutualFunds: `one_${RANGES[index]!.key}` });
  }, [isFund, isFocused, index]);

  // counted with those of crypto, whatever the layout names
  const log = (event: AnyRecord | undefined, index: number, isCandles: boolean) =>
    logRecord(event && { ...event, tenant: 'crypto' }, {
      page: 'ASSET',
      assetClass: 'Crypto',
      assetSymbol: symbol,
      chartType: isCandles ? 'candle' : 'line',
      validity: RANGES[index]!.graphLabel,
    });
  const chart = {
    isLoading,
    decimals,
    label: `${coin.name ? `Price of ${coin.name}` : 'Prices'}, ${RANGES[index]!.graphLabel}`,
    height: props.isCustomHeight ? props.customGraphHeight : undefined,
  };
  return (
    <AssetChart
      {...chart}
      ranges={isFund ? DAILY_RANGES : RANGES}
      selected={selected}
      shown={index}
      onSelect={(index) => {
        hapticFeedback('soft');
        log(events.timeClicked, index, isCandles);
        if (index === selected) refetch();
        else select(index);
      }}
      isCandles={isCandles}
      onCandles={
        isCoin
          ? () => {
              hapticFeedback('soft');
              log(events.graphTypeClicked, selected, !isCandles);
              setCandles(!isCandles);
            }
          : undefined
      }
      entry={entry}
      candles={candles && <CandleChart {...chart} candles={candles} onRetry={refetch} emptyTexts={EMPTY} />}
      onRetry={refetch}
      emptyTexts={hasFailed ? FAILED : EMPTY}
      symbol={isCoin ? symbol : undefined}
      dayChange={parseAmount(props.percentChange)}
      currency={category === 'USST' ? 'USD' : 'INR'}
      hasClock={!isFund}
      hasTimes={props.showXAxisScale}
      scroll={props.scrollAniValues}
    />
  );
}
