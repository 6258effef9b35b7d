import { node } from '@/core/nodes';
import type { Area } from '../../server/area';
import { policyPages } from './policies';

const carousel = node('fullScreenCarousel', {
  genericTitle: "Let's get started",
  genericButtonTitle: 'Continue with your number',
});

/** What a user sees before they sign in. */
export const onboarding: Area = {
  operations: {
    getXPServices: () => ({}),
    onBoardingScreenService: () => ({ components: [] }),
  },
  rest: policyPages,
  pages: {
    ONBOARDING: {
      pageAttributes: { horizontalPadding: 'zero', removePtr: true },
      components: [carousel],
    },
  },
};
