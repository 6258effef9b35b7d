import { View } from 'react-native';
import { cutAmount } from '@/core/money/decimal';
import { navigate } from '@/core/navigation/navigation';
import { Button } from '@/design-system/basics/Button';
import { Facts } from '@/design-system/basics/Facts';
import { Hr } from '@/design-system/basics/Hr';
import { Text } from '@/design-system/basics/Text';
import { VerticalSteps } from '@/design-system/cards/VerticalSteps';
import { factsIn } from './Confirmation';
import type { StakingOffer } from './offer';
import { type Stake, stepsOf } from './stakeSteps';

interface StakeSheetProps {
  stake: Stake;
  log: (event: string) => void;
  onRelease: () => void;
  onClose: () => void;
}

/** All about a stake: its figures, how far it is, and what can be done with it. */
export function StakeSheet({ stake, log, onRelease, onClose }: StakeSheetProps) {
  const { title, note = '', badgeStatus, data, earnData } = stake;
  const earnAgain = (offer: StakingOffer) => {
    onClose();
    log('Earn Again Clicked');
    const { available_balance, precision } = offer;
    navigate('STAKING_BUY', {
      data: { ...offer, available_balance: Number(cutAmount(available_balance, precision)) },
    });
  };
  return (
    <View style={{ gap: 16 }}>
      <Text variant="header3" weight={800}>
        {title}
      </Text>
      <Facts facts={factsIn(data?.additional_info).slice(0, 3)} />
      <Hr color="black02" />
      <VerticalSteps {...stepsOf(stake)} />
      <Text variant="label2" color="grey01_black04">
        {note}
      </Text>
      {badgeStatus === 'locked_in' && (
        <Button title="Unlock Now" variant="tertiary" isButtonFluid onClick={onRelease} />
      )}
      {earnData && (badgeStatus === 'matured' || badgeStatus === 'unlocked') && (
        <Button title="Earn again" isButtonFluid onClick={() => earnAgain(earnData)} />
      )}
    </View>
  );
}
