import { widget } from '@/design-system/frame/widget';
import { BuyForm } from './BuyForm';
import type { BuyProps, RedeemProps } from './props';
import { RedeemForm } from './RedeemForm';

/** The order pad of a fund. */
export const FundTradeForm = widget<BuyProps & RedeemProps>(
  'MutualFundTradeForm',
  { required: ['orderDetails', 'inputDetails'] },
  ({ onError, isLoading, children, fail, ...form }) =>
    form.orderDetails.mode?.toUpperCase() === 'BUY' ? <BuyForm {...form} /> : <RedeemForm {...form} />,
);
