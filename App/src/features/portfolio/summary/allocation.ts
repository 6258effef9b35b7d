import { type DataHook, type EventDetails, withAttributes } from '@/core/layout';
import { compare, cutAmount, percentOf, subtract } from '@/core/money/decimal';
import { formatCurrency, formatUnrealizedGain } from '@/core/money/format';
import { useStore } from '@/data/store/useStore';
import { classNamed, inRupees, isComplete, summariesOf, together } from './classes';
import { loadEvent } from './loadEvent';

type Properties = EventDetails['event_properties'];

/** Fills the card of an asset class with its value, its gain, and its share of all the user's assets. */
export const useCryptoAssetGridCardRealtime: DataHook = (node) => {
  const { type, assetName, onLoadEvent, actions } = node.attributes ?? {};
  const name = classNamed(type);
  const [currency, symbol] = name === 'USST' ? ['USD', '$'] : ['INR', '₹'];
  const shown = useStore((state, entry) => {
    const summaries = summariesOf(state, entry);
    const worth = inRupees(summaries, 'current_value');
    const total = together(worth);
    // while some holdings have not come, the card keeps its place
    if (compare(total, 0) === 0 && isComplete(summaries)) return undefined;
    const held = summaries[name];
    // the answer has not come, or tells no amount
    if (held?.current_value === undefined)
      return { netWorth: 0, card: { amount: '--', percentChange: '--' } };
    const { current_value, invested_value, stringForNotAvailableData } = held;
    const gain = percentOf(subtract(current_value, invested_value), invested_value);
    // who has invested nothing has gained nothing, not 0%
    const isUnknown = !!stringForNotAvailableData || compare(invested_value, 0) === 0;
    return {
      netWorth: current_value,
      card: {
        ...(isComplete(summaries) && {
          allocationPercent: Number(cutAmount(percentOf(worth[name], total), 2)),
        }),
        amount: formatCurrency(current_value, { currency }),
        percentChange: isUnknown ? '--' : formatUnrealizedGain(gain, false),
      },
    };
  });
  if (!shown) return { itemData: null };

  const { netWorth, card } = shown;
  const { amount, percentChange } = card;
  const onClick = actions?.onClick;
  const { eventDetails } = onClick?.params ?? {};
  const pressed: Properties = {
    ...eventDetails?.event_properties,
    category: { value: assetName as string },
    currentValue: { value: amount },
    currency: { value: symbol },
    'gain/loss': { value: percentChange },
  };
  const loaded = { type: assetName, currency: symbol, netWorth, percentageChange: percentChange };
  return {
    itemData: withAttributes(node, {
      ...card,
      // no event for a class in which the user has nothing
      onLoadEvent: Number(netWorth) ? loadEvent(onLoadEvent, loaded) : undefined,
      ...(onClick && {
        actions: {
          ...actions,
          onClick: {
            ...onClick,
            params: { ...onClick.params, eventDetails: { ...eventDetails, event_properties: pressed } },
          },
        },
      }),
    }),
  };
};
