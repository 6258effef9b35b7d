import { useState } from 'react';
import { View } from 'react-native';
import { formatCurrency } from '@/core/money/format';
import { own } from '@/core/records';
import { Facts } from '@/design-system/basics/Facts';
import { Grid } from '@/design-system/basics/Grid';
import { Hr } from '@/design-system/basics/Hr';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { log } from '@/features/fixedDeposits/log';
import { type EarlyEnd, NO_INTEREST, paidBack } from './growth';

interface WithdrawalTableProps {
  /** What the issuer pays when the deposit ends early, by the label for the time of that. */
  withdrawals: Readonly<Record<string, EarlyEnd>>;
  principal: number;
  /** In percent a year. */
  rate: number;
  months: number;
  title?: string;
  subTitle?: string;
  note?: string;
}

const rupees = (amount: number) => formatCurrency(amount, { precision: 0 });

/** Shows what a depositor gets back when they end the deposit early. */
export function WithdrawalTable({ withdrawals, principal, rate, months, ...words }: WithdrawalTableProps) {
  const [first = ''] = Object.keys(withdrawals);
  const [chosen, choose] = useState(first);
  const withdrawal = own(withdrawals, chosen) ?? {};
  const amount = paidBack(withdrawal, principal, rate, months);
  const interest = withdrawal.interest_rate === NO_INTEREST ? NO_INTEREST : rupees(amount - principal);
  return (
    <View style={{ gap: 16 }}>
      <View style={{ gap: 4 }}>
        <Text variant="header4" weight={700}>
          {words.title}
        </Text>
        <Text variant="body" color="grey01_black04">
          {words.subTitle}
        </Text>
      </View>
      <Hr />
      {/* the grid leaves half a gap at its sides, too */}
      <View style={{ margin: -4 }}>
        <Grid numColumns={3}>
          {Object.keys(withdrawals).map((label) => (
            <Pills
              key={label}
              label={label}
              size="lg"
              isFluid
              variant={label === chosen ? 'primary' : 'secondary'}
              isActive={label === chosen}
              onClick={() => {
                choose(label);
                log('Homepage Withdraw Widget Clicked', { page: 'FD Home', value: label });
              }}
            />
          ))}
        </Grid>
      </View>
      <Facts
        facts={[
          { label: 'I will get back', value: rupees(amount), color: 'marketUp' },
          { label: 'Principal', value: rupees(principal) },
          { label: 'Interest', value: interest },
        ]}
      />
      {!!words.note && (
        <Text variant="label1" color="grey01_black04">
          {words.note}
        </Text>
      )}
    </View>
  );
}
