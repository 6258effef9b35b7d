import { trendColour } from '@/core/money/change';
import { readKeys } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { Rows } from '@/design-system/screens/Rows';
import type { Contract } from './chain';
import { changeOf } from './changeOf';
import { IEContractsCard } from './IEContractsCard';
import { STATS } from './useFollowedChain';

export interface ContractListProps {
  contracts: readonly Contract[] | undefined;
  /** "Call" or "Put". */
  side: string;
  /** "Price" or "OI". */
  priceType: string;
}

export function ContractList({ contracts = [], ...row }: ContractListProps) {
  const named = contracts.filter(({ symObj }) => symObj?.streamSym);
  return (
    <Card color="black01" radius="lg" px="sm" py="xs">
      {named.length ? (
        <Rows>
          {named.map(({ symObj }) => (
            <LiveContract key={symObj.streamSym} symObj={symObj} {...row} />
          ))}
        </Rows>
      ) : (
        <Text variant="body" color="grey01_black04" textAlign="center" my="sm">
          No data available
        </Text>
      )}
    </Card>
  );
}

/** One row with its live figures. It follows them itself, so that no other row draws when they change. */
function LiveContract({ symObj, side, priceType }: Contract & Omit<ContractListProps, 'contracts'>) {
  const { ltp, oi, percentChange } = useStore((_, entry) => {
    // read by keys, because the dot in a name such as "162.5CE" would split a path
    const value = (field: string) => readKeys(entry(STATS), [symObj.streamSym, field]) as string | undefined;
    return { ltp: value('ltp'), oi: value('OI'), percentChange: value('chngPer') };
  });
  const { direction, text } = changeOf(percentChange);
  return (
    <IEContractsCard
      name={symObj.compName}
      badgeLabel={side}
      priceType={priceType}
      price={`₹${ltp ?? 0}`}
      oi={oi ?? 0}
      chngPer={text}
      textColor={trendColour(direction)}
      percentChange={percentChange}
      symObj={symObj}
    />
  );
}
