import { node } from '@/core/nodes';
import { type Samples, screen } from '@/design-system/frame/samples';

export const samples: Samples = {
  title: 'Welcome',
  about: 'What a new user sees first.',
  nodes: [
    screen(
      640,
      node('fullScreenCarousel', {
        genericTitle: "Let's get started",
        genericButtonTitle: 'Continue with your number',
      }),
    ),
    screen(
      480,
      node('onboardingCarouselSlide', {
        lottie: 'onboarding2',
        bottomTitle: 'Build a new-age portfolio',
        bottomDescription: 'Invest in high-growth assets to diversify your portfolio',
      }),
    ),
  ],
};
