import { useWindowDimensions, View } from 'react-native';
import { confettiBurst } from '@/content/animations/rewards';
import { useWidth } from '@/core/react/useWidth';
import { Lottie, type LottieProps } from '@/design-system/basics/Lottie';
import { widget } from '@/design-system/frame/widget';
import { LayeredIcon, type LayeredIconProps } from './LayeredIcon';

export interface GameScoreCardProps {
  layeredIconSrc: string;
  layeredIconProps?: LayeredIconProps;
  /** Confetti all over the screen. */
  isSuccess?: boolean;
  lottieProps?: Partial<LottieProps>;
}

/** Shows how a game ended. Touches pass through it to the content below. */
export const GameScoreCard = widget<GameScoreCardProps>(
  'GameScoreCard',
  { anyOf: ['layeredIconSrc'] },
  ({ layeredIconSrc, layeredIconProps, isSuccess, lottieProps, testId }) => {
    const width = useWidth();
    const { height } = useWindowDimensions();
    return (
      <View
        testID={testId}
        style={{ width: '100%', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' }}
      >
        <LayeredIcon
          iconPadding="1b"
          colors={['market_down', 'peach_secondary07', 'purple_secondary13', 'white_white']}
          {...layeredIconProps}
          iconSrc={layeredIconSrc}
        />
        {isSuccess && (
          <View style={{ position: 'absolute' }}>
            <Lottie width={width} height={height} autoPlay loop {...lottieProps} source={confettiBurst} />
          </View>
        )}
      </View>
    );
  },
);
