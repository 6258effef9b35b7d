import { View } from 'react-native';
import { Hr } from '@/design-system/basics/Hr';
import { Text } from '@/design-system/basics/Text';
import { EarnedCard } from '@/design-system/financial/EarnedCard';
import { widget } from '@/design-system/frame/widget';
import { dayOf, type Stake } from './stakeSteps';

interface StakeCardProps {
  stake: Stake;
  onClick: () => void;
}

/** What the user has locked, in short. A card that cannot be drawn does not affect the others. */
export const StakeCard = widget<StakeCardProps>('StakeCard', {}, ({ stake, onClick }) => {
  const { iconSrc, title, subTitle, badgeStatus, badgeTitle, children = [] } = stake;
  return (
    <EarnedCard {...{ iconSrc, title, subTitle, badgeStatus, badgeTitle, onClick }}>
      <Hr color="black02" />
      <View style={{ padding: 16, gap: 12 }}>
        {children.map(({ label, value, type }, i) => (
          <View key={label} style={{ gap: 12 }}>
            <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 12 }}>
              <Text variant="label1" color="grey01_black04">
                {label}
              </Text>
              <Text variant="label1" weight={700} color={type === 'amount' ? 'marketUp' : 'white'}>
                {type === 'date' ? dayOf(value) : value}
              </Text>
            </View>
            {i === children.length - 2 && <Hr color="black02" />}
          </View>
        ))}
      </View>
    </EarnedCard>
  );
});
