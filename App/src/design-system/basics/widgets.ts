export { AnimatedText as animatedText } from './AnimatedText';
export { DynamicLottie as rnLottie } from './DynamicLottie';
export {
  ButtonLottie as buttonLottie,
  CryptoKYCLottie as cryptoKYCLottie,
  LottieRemoteComponent as lottieRemoteComponent,
  LottieWrapper as dynamicLottie,
  MFKYCLottie as mfKYCLottie,
  StakingOnboardingLottie as stakingOnboardLottie,
  USKYCLottie as usKYCLottie,
} from './lotties';
export { Marquee as marquee } from './Marquee';
export { SharedText as sharedText } from './SharedText';
