import type { RouteRow } from '@/core/navigation/routes';
import { placesToLook } from '@/features/shared/outcome/placesToLook';
import { screensOf } from '@/sdui/page/LateScreen';

const { fundOrders, usOrders } = placesToLook;
const reopensByAsset = { MUTUAL_FUNDS: fundOrders, USST: usOrders };

/** The screens of this area. A browser fetches their code when one of them is first shown. */
export const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'TRADE', title: 'Trade', getComponent: screen('Trade') },
  { name: 'TRADELIMIT', title: 'Limit order', getComponent: screen('TradeLimit') },
  { name: 'TRADEPREVIEW', title: 'Check your order', getComponent: screen('TradePreview') },
  { name: 'LOADINGSCREEN', title: 'Placing your order', getComponent: screen('LoadingScreen'), isClosedToLinks: true, reopensAs: 'ORDERS' },
  { name: 'TRADEFEEDBACK', title: 'Your order', getComponent: screen('TradeFeedback'), options: { gestureEnabled: true }, isClosedToLinks: true, reopensAs: 'ORDERS', reopensByAsset },
  { name: 'STAKING_HOME', title: 'Earn', getComponent: screen('StakingHome') },
  { name: 'STAKING_ONBOARDING', title: 'Earn', getComponent: screen('StakingOnboarding') },
  { name: 'STAKING_TRADE_FORM', title: 'Start earning', getComponent: screen('StakingTradeForm'), isClosedToLinks: true },
  { name: 'STAKING_PREVIEW', title: 'Check your stake', getComponent: screen('StakingPreview'), isClosedToLinks: true },
  { name: 'STAKING_SUCCESS', title: 'You are earning', getComponent: screen('StakingSuccess'), isClosedToLinks: true, reopensAs: 'STAKING_HOME' },
  { name: 'STAKING_BUY', title: 'Start earning', getComponent: screen('StakingBuy') },
  { name: 'STAKING_PREVIEW_OLD', title: 'Check your stake', getComponent: screen('StakingBuy'), isClosedToLinks: true },
  { name: 'STAKING_FEEDBACK', title: 'Your stake', getComponent: screen('StakingFeedback'), options: { gestureEnabled: true }, isClosedToLinks: true, reopensAs: 'STAKING_HOME' },
  { name: 'SEND_CRYPTO', title: 'Send crypto', getComponent: screen('SendCrypto') },
  { name: 'ADD_NOTIFICATION', title: 'Send crypto', getComponent: screen('AddNotification') },
  { name: 'ADD_WALLET_ADDRESS', title: 'New wallet address', getComponent: screen('AddWalletAddress') },
  { name: 'MANAGE_ADDRESS', title: 'Wallet addresses', getComponent: screen('ManageAddress') },
  { name: 'SEND_CRYPTO_PREVIEW', title: 'Check your transfer', getComponent: screen('SendPreview'), isClosedToLinks: true },
  { name: 'CRYPTO_WITHDRAW_PREVIEW', title: 'On its way', getComponent: screen('SendSuccess'), isClosedToLinks: true },
];
