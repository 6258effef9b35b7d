import { forOrder } from './forOrder';
import { LoadingScreen as Processing } from './order/LoadingScreen';
import { Trade as Pad } from './order/Trade';
import { TradeFeedback as Result } from './order/TradeFeedback';
import { TradeLimit as LimitPad } from './order/TradeLimit';
import { TradePreview as Preview } from './order/TradePreview';
import * as staking from './staking/namedPages';
import { StakingFeedback as StakingResult } from './staking/StakingFeedback';

export {
  AddNotification,
  AddWalletAddress,
  ManageAddress,
  SendCrypto,
  SendPreview,
  SendSuccess,
} from './sending/screens';
export { StakingBuy } from './staking/StakingBuy';
export { StakingHome } from './staking/StakingHome';
export { StakingOnboarding } from './staking/StakingOnboarding';
export const LoadingScreen = forOrder(Processing);
export const StakingFeedback = forOrder(StakingResult);
export const StakingPreview = forOrder(staking.StakingPreview);
export const StakingSuccess = forOrder(staking.StakingSuccess);
export const StakingTradeForm = forOrder(staking.StakingTradeForm);
export const Trade = forOrder(Pad);
export const TradeFeedback = forOrder(Result);
export const TradeLimit = forOrder(LimitPad);
export const TradePreview = forOrder(Preview);
