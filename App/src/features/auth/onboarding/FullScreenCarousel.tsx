import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import { hapticFeedback } from '@/core/platform/haptics';
import { logService } from '@/core/telemetry/log';
import { GET_STARTED_LAYOUT } from '@/data/catalogue/auth';
import { Button } from '@/design-system/basics/Button';
import { GridLines } from '@/design-system/basics/GridLines';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { Pager } from '@/design-system/slides/Pager';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { useServerPage } from '@/sdui/page/useServerPage';
import { OnboardingCarouselSlide } from './OnboardingCarouselSlide';

const slides = [
  {
    lottie: 'onboarding1',
    bottomTitle: 'Simplify your investments',
    bottomDescription: "Buying, selling and trading doesn't get easier than this",
  },
  {
    lottie: 'onboarding2',
    bottomTitle: 'Build a new-age portfolio',
    bottomDescription: 'Invest in high-growth assets to diversify your portfolio',
  },
  {
    lottie: 'onboarding3',
    bottomTitle: 'Trade with the best',
    bottomDescription: 'Investors across India trust us with their investments',
  },
] as const;

export interface FullScreenCarouselProps {
  genericTitle?: string;
  genericButtonTitle?: string;
}

/** What a new user sees first: what the app is for, and the way in. */
export const FullScreenCarousel = widget<FullScreenCarouselProps>(
  'FullScreenCarousel',
  {},
  ({ genericTitle, genericButtonTitle }) => {
    const [current, setCurrent] = useState(0);
    const { layout } = useServerPage({ document: GET_STARTED_LAYOUT, variables: {} });
    useEffect(() => logService({ name: 'Login Onboarding Screen Shown' }), []);

    const start = () => {
      logService({ name: 'Login Mobile Number Clicked' });
      hapticFeedback('soft');
      navigate('PHONE');
    };
    const { white, black03 } = useTheme().card;
    return (
      <>
        <LayoutNodes nodes={layout?.nodes ?? []} />
        <ScreenBody stickyFooterIndex={1} stickyFooterBackground="black1">
          <View style={{ flex: 1 }}>
            <GridLines colour={fade(black03, 30)} />
            <Pager isLooped onIndex={setCurrent} style={{ flex: 1 }}>
              {slides.map((slide, i) => (
                <OnboardingCarouselSlide key={slide.lottie} {...slide} index={i} currentIndex={current} />
              ))}
            </Pager>
          </View>
          <View style={styles.footer}>
            <View
              accessible
              role="img"
              accessibilityLabel={`${current + 1} of ${slides.length}`}
              style={styles.dots}
            >
              {slides.map(({ lottie }, i) => (
                <View
                  key={lottie}
                  style={[styles.dot, { backgroundColor: i === current ? white : black03 }]}
                />
              ))}
            </View>
            {!!genericTitle && (
              <Text variant="header4" weight={700} textAlign="center" color="grey01_black04">
                {genericTitle}
              </Text>
            )}
            <Button
              title={genericButtonTitle}
              isButtonFluid
              icon="right_arrow_black"
              iconPosition="forward_leading"
              onClick={start}
            />
          </View>
        </ScreenBody>
      </>
    );
  },
);

const styles = StyleSheet.create({
  footer: { gap: 16 },
  dots: {
    position: 'absolute',
    top: -50,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 4,
  },
  dot: { width: 32, height: 4, borderRadius: 4 },
});
