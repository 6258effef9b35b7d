import type { LayoutNode, Page } from '@/core/layout';
import type { Area } from '../../server/area';
import { policyPages } from './policies';

const carousel: LayoutNode = {
  type: 'fullScreenCarousel',
  attributes: { genericTitle: "Let's get started", genericButtonTitle: 'Continue with your number' },
};

/** What somebody sees who has not signed in yet. */
export const onboarding: Area = {
  operations: {
    getXPServices: () => ({}),
    onBoardingScreenService: () => ({ components: [] }),
  },
  rest: policyPages,
  pages: {
    ONBOARDING: {
      pageAttributes: { horizontalPadding: 'zero', removePtr: true },
      components: [carousel as Page],
    },
  },
};
