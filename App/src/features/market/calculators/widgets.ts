export { BoostSlider as boostSlider } from './BoostSlider';
export { CryptoReturnsCalculator as cryptoReturnsCalculator } from './CryptoReturnsCalculator';
