import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

const phases = [
  ['Lock-in period', 'This is the period when your crypto is locked in and you are earning your rewards.'],
  [
    'Cool off period',
    'This is the period required for us to procure the crypto and rewards from the native blockchain. You will not be able to access your crypto during this time.',
  ],
];

/** Explains what happens to staked coins, and when. */
export const DurationSheet = (sheet: { isVisible: boolean; onClose: () => void }) => (
  <BottomSheet {...sheet}>
    <View style={{ gap: 16 }}>
      <Text variant="header3" weight={800}>
        Duration
      </Text>
      {phases.map(([title, words]) => (
        <View key={title} style={{ gap: 4 }}>
          <Text weight={700}>{title}</Text>
          <Text variant="body" color="grey01_black04">
            {words}
          </Text>
        </View>
      ))}
    </View>
  </BottomSheet>
);
