import { View } from 'react-native';
import { groupIndian } from '@/core/money/format';
import { goBack, navigate } from '@/core/navigation/navigation';
import { recordsIn } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { type Fact, Facts } from '@/design-system/basics/Facts';
import { Text } from '@/design-system/basics/Text';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PadHeader } from '@/features/shared/orders/PadHeader';
import { ordering } from '@/sdui/kit/gated';
import type { StakingOffer } from './offer';

/** Facts in an answer: a list of titles and values. */
export const factsIn = (list: unknown): readonly Fact[] =>
  recordsIn(list).map(({ title, value }) => ({ label: String(title ?? ''), value: String(value ?? '--') }));

/** Asks the user to confirm a stake: how many coins, for how long, and what they earn. */
export function Confirmation({ stake }: { stake: StakingOffer }) {
  const { symbol, staked_amount, duration, interest_rate } = stake;
  const coin = symbol.toUpperCase();
  const amount = `${groupIndian(staked_amount)} ${coin}`;
  const facts = [
    { label: 'Lock-in period', value: `${duration ?? '--'} Days` },
    ...(interest_rate === undefined ? [] : [{ label: 'Interest', value: `${interest_rate} % P.A` }]),
    ...factsIn(stake.additional_info),
  ];
  return (
    <FormScreen
      header={<PadHeader symbol={symbol} title={`Earn ${coin}`} onBack={goBack} />}
      footer={
        <Button
          title={`Lock ${amount}`}
          isButtonFluid
          onClick={ordering(() => navigate('STAKING_FEEDBACK', { ...stake }))}
        />
      }
    >
      <View style={{ gap: 24, paddingVertical: 24 }}>
        <View style={{ alignItems: 'center', gap: 4 }}>
          <Text variant="label1" weight={700} color="grey01_black04">
            You lock
          </Text>
          <Text variant="header2" weight={800} textAlign="center">
            {amount}
          </Text>
        </View>
        <Facts facts={facts} />
      </View>
    </FormScreen>
  );
}
