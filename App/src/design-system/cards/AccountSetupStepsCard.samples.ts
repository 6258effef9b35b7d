/*
 * Shows the card for account setup twice, with different progress and different optional parts.
 */
import { node } from '@/core/nodes';
import { named, picture, press, type Samples } from '@/design-system/frame/samples';

/**
 * The first card is at step 3 of 4, so its bar is filled to (3 - 1) / 4 = 50%. The second, at step
 * 2 of 3, fills a third, and it leaves out the icon and the image.
 */
export const samples: Samples = {
  title: 'Account setup',
  about: 'How far a new user has come, and the way on.',
  nodes: [
    node('accountSetupStepsCard', {
      currentStep: 3,
      totalSteps: 4,
      subtitle: 'Almost there',
      icon: 'right_triangle_arrow_black',
      title: 'Verify your identity to start investing',
      imageSrc: picture('onboarding_portfolio'),
      CTALabel: 'Continue',
      backgroundColor: 'blue06',
      progressBarColor: 'purple01',
      progressBarBackgroundColor: 'blue09',
      actions: press,
    }),
    named(
      'On white',
      node('accountSetupStepsCard', {
        currentStep: 2,
        totalSteps: 3,
        subtitle: 'Next',
        title: 'Add your bank account',
        CTALabel: 'Add account',
        backgroundColor: 'white',
        progressBarColor: 'blue01',
        progressBarBackgroundColor: 'blue09',
        actions: press,
      }),
    ),
  ],
};
