export { FullScreenCarousel as fullScreenCarousel } from './onboarding/FullScreenCarousel';
export { OnboardingCarouselSlide as onboardingCarouselSlide } from './onboarding/OnboardingCarouselSlide';
