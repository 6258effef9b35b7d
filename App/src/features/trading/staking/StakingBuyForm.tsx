import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { widget } from '@/design-system/frame/widget';
import { AmountForm, type AmountFormProps } from './AmountForm';
import { Confirmation } from './Confirmation';
import { offerIn, type StakingOffer } from './offer';

export interface StakingBuyFormProps extends Omit<AmountFormProps, 'offer'> {
  /** Without it the route tells what is on offer. */
  data?: StakingOffer;
}

/** Asks how much of a coin is to earn. Where that is known already, it asks for the user's word. */
export const StakingBuyForm = widget<StakingBuyFormProps>('StakingTradeForm', {}, ({ data, ...form }) => {
  const route = useContext(NavigationRouteContext);
  const offer = data ?? offerIn(route?.params);
  if (!offer) return null;
  return offer.staked_amount ? <Confirmation stake={offer} /> : <AmountForm offer={offer} {...form} />;
});
