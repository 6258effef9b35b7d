import { calculatedENV } from '@/core/config/settings';

/** Address of a coin's logo, for when the backend has sent none. */
export const coinPicture = (symbol?: string) =>
  `${calculatedENV('FILE_HOST_URL')}/public/coins/${String(symbol ?? '').toLowerCase()}.png`;
