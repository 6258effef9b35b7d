/*
 * Lets the user pick a month, then a day, and lists the call or put contracts that end then. Until
 * the first pick the page's defaults hold; each new day is a new question to `loadChain`, and the
 * chain that results goes to `useFollowedChain` for live figures and to `ContractList` for the
 * rows. Side and price type are kept apart from the day, so they survive a change of date.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAnswer } from '@/core/react/useAnswer';
import { Pills } from '@/design-system/basics/Pills';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { Text } from '@/design-system/basics/Text';
import { PillSwitch } from '@/design-system/fields/PillSwitch';
import { TogglePill } from '@/design-system/fields/TogglePill';
import { widget } from '@/design-system/frame/widget';
import { Stack } from '@/design-system/screens/Stack';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { ContractList } from './ContractList';
import { type Chain, loadChain } from './chain';
import { useFollowedChain } from './useFollowedChain';

interface ExpiryDate {
  /**
   * Identifies the day: it is the key of its pill, what `loadChain` is asked for and what marks
   * the pill as active. It must be unique within its month.
   */
  expiryDate: string;
  /**
   * Only the label of the pill.
   */
  monthAndDay: string;
  isDisabled?: boolean;
}
interface ExpiryMonth {
  month: string;
  list?: readonly ExpiryDate[];
}

/** The chain in these parameters belongs to the day that is chosen at first. */
interface Params extends Chain {
  /** The share. */
  symObj?: unknown;
  /**
   * Despite its name this is the list of months; the `expiryDate` inside a month's list is a
   * single day.
   */
  expiryDate?: readonly ExpiryMonth[];
  defaultMonthItem?: ExpiryMonth;
  defaultDateItem?: ExpiryDate;
}

export interface IEAssetOptionsSectionProps {
  dataFetchDetails: { params?: Params };
}

/** The empty chain of a month in which no day can be chosen. */
const NONE: Chain = {};

/** The option contracts on a share: those that end on the day that the user chooses. */
export const IEAssetOptionsSection = widget<IEAssetOptionsSectionProps>(
  'IEAssetOptionsSection',
  { required: ['dataFetchDetails'] },
  ({ dataFetchDetails: { params = {} } }) => {
    // Without parameters there are no months and no date, so the section shows its switches above
    // an empty list.
    const { symObj, expiryDate: months = [], defaultMonthItem, defaultDateItem } = params;
    // Undefined until the user picks something, which is different from a pick without a date:
    // that one is a month in which every day is disabled.
    const [chosen, choose] = useState<{ month?: string; date?: string }>();
    const { month, date = '' } = chosen ?? {
      month: defaultMonthItem?.month,
      date: defaultDateItem?.expiryDate,
    };
    const [side, setSide] = useState<'Call' | 'Put'>('Call');
    const [priceType, setPriceType] = useState('Price');

    // includes the share, because a page may go on to another share without a new widget
    const question = date && JSON.stringify([symObj, date]);
    const answer = useAnswer(question, (signal) => loadChain(symObj, date, signal), {
      repeats: true,
    });
    // The loaded chain comes first. Until it is there, the page's chain is followed before a pick
    // and the empty one after it, so that contracts of the default day are not followed under
    // another day.
    useFollowedChain((date ? answer.value : undefined) ?? (chosen ? NONE : params));
    // Dropped at the first pick, even if the user later returns to the default day, because these
    // contracts belong to that day alone.
    const brought = chosen ? undefined : params.optionsData;
    const contracts = (date ? answer.value?.optionsData : undefined) ?? brought;

    // Found by the month's name. A month that is not in the list leaves no days, and the row of
    // days is not drawn.
    const dates = months.find((each) => each.month === month)?.list ?? [];
    // If the first day is disabled and the second is not, this gives the second. If all are
    // disabled it gives undefined, which becomes '' above.
    const firstOf = ({ list = [] }: ExpiryMonth) => list.find(({ isDisabled }) => !isDisabled)?.expiryDate;
    // Without a date the list is drawn at once. With one it waits for the answer to that very
    // question, and until then shows a way to retry after a failure or else a shimmer.
    return (
      <View style={{ gap: 12 }}>
        <Text variant="header4" weight={700}>
          Expiry
        </Text>
        {months.length > 0 && (
          <PillSwitch
            labels={months.map((each) => each.month)}
            chosen={month}
            onChoose={(_, i) => choose({ month: months[i]!.month, date: firstOf(months[i]!) })}
          />
        )}
        {dates.length > 0 && (
          <Stack variant="horizontal" space="xs" spacingRight="sm" rightGradientColor="black1">
            {dates.map(({ expiryDate, monthAndDay, isDisabled }) => (
              <Pills
                key={expiryDate}
                label={monthAndDay}
                size="lg"
                variant={expiryDate === date || isDisabled ? 'quaternary' : 'secondary'}
                isActive={expiryDate === date}
                isDisabled={isDisabled}
                onClick={() => choose({ month, date: expiryDate })}
              />
            ))}
          </Stack>
        )}
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
          <Text variant="title3" weight={700}>
            All
          </Text>
          <TogglePill
            labels={['Price', 'OI']}
            icon="sort_blue"
            iconSize="xxs"
            textColor="blue01"
            textWeight={700}
            onClick={(label) => setPriceType(String(label))}
          />
        </View>
        <PillSwitch labels={['Call', 'Put']} chosen={side} onChoose={setSide} />
        {!date || answer.isCurrent ? (
          <ContractList
            contracts={contracts?.[side === 'Call' ? 'call' : 'put']}
            side={side}
            priceType={priceType}
          />
        ) : answer.hasFailed ? (
          <LayoutNodes nodes={[tryAgain(answer.retry)]} />
        ) : (
          <Shimmer style={{ height: 150, borderRadius: 12 }} />
        )}
      </View>
    );
  },
);
