import { calculatedENV } from '@/core/config/settings';

/** The logo of a coin, where nobody has named one. */
export const coinPicture = (symbol: string) =>
  `${calculatedENV('FILE_HOST_URL')}/public/coins/${symbol.toLowerCase()}.png`;
