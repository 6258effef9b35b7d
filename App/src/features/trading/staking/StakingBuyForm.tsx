import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { widget } from '@/design-system/frame/widget';
import { AmountForm, type AmountFormProps } from './AmountForm';
import { Confirmation } from './Confirmation';
import { offerIn, type StakingOffer } from './offer';

export interface StakingBuyFormProps extends Omit<AmountFormProps, 'offer'> {
  /** What is on offer. Without it, the offer of the route counts. */
  data?: StakingOffer;
}

/** Asks how many coins to stake or, when that is known already, for a confirmation. */
export const StakingBuyForm = widget<StakingBuyFormProps>('StakingTradeForm', {}, ({ data, ...form }) => {
  const route = useContext(NavigationRouteContext);
  const offer = offerIn({ data }) ?? offerIn(route?.params);
  if (!offer) return null;
  return offer.staked_amount ? <Confirmation stake={offer} /> : <AmountForm offer={offer} {...form} />;
});
