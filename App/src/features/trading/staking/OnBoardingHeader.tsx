import { StyleSheet, View } from 'react-native';
import { coinStrip, savings } from '@/content/animations/coins';
import { useStore } from '@/data/store/useStore';
import { DualToneText } from '@/design-system/basics/DualToneText';
import { Lottie } from '@/design-system/basics/Lottie';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';

/** The header of a page that invites the user to stake coins. It shows the highest rate. */
export const OnBoardingHeader = widget<{ title?: string }>('OnBoardingHeader', {}, ({ title = '' }) => {
  const rate = useStore(({ user }) => user.stakingData?.interest_up_to);
  return (
    <View style={{ alignItems: 'center', gap: 16 }}>
      <Text variant="title1" weight={700} textAlign="center">
        {title}
      </Text>
      {rate != null && <DualToneText>{`${rate}%`}</DualToneText>}
      <Lottie source={savings} autoPlay loop={false} style={[styles.wide, { aspectRatio: 720 / 500 }]} />
      <Lottie source={coinStrip} autoPlay loop style={[styles.strip, { aspectRatio: 720 / 170 }]} />
    </View>
  );
});

const styles = StyleSheet.create({
  wide: { width: '100%', height: 'auto' },
  // passes by from edge to edge of the screen
  strip: { alignSelf: 'stretch', width: 'auto', height: 'auto', marginHorizontal: -space(4) },
});
