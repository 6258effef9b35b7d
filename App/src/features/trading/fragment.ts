import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import {
  CREATE_LIMIT_ORDER,
  CREATE_ORDER_V2,
  CREATE_SIP_ORDER,
  CREATE_TRADE,
} from '@/data/catalogue/trading';
import { openItemSheet } from '@/features/shared/sheets/itemSheet';
import { explainBoost } from './boostIntro';
import { handleNavigatePostValidation } from './checkedNavigation';
import { handleRatingPillClick } from './feedbackPills';
import { handleBuySellOrderPadNavigation, orderPad } from './orderPad';
import { routes } from './routes';

export const trading = fragment({
  routes,
  components: {
    ...later(() => import('./pad/widgets'), ['tradeForm', 'tradeFormLimit']),
    ...later(() => import('./staking/widgets'), ['manageStaking', 'onBoardingHeader', 'stakingBuyForm']),
  },
  actions: {
    goToPagePostValidation: handleNavigatePostValidation,
    handleBuySellOrderPadNavigation: { run: handleBuySellOrderPadNavigation, logs: false },
    handleRatingPillClick: { run: handleRatingPillClick, logs: false },
  },
  orders: {
    createLimitOrder: CREATE_LIMIT_ORDER,
    createOrderV2: CREATE_ORDER_V2,
    createSIPOrder: CREATE_SIP_ORDER,
    createTrade: CREATE_TRADE,
  },
  changes: {
    state_is_crypto_boost_switch_enabled_main: explainBoost,
    tradePreviewHelp: openItemSheet,
  },
  pages: {
    TRADEFEEDBACK: { tenant: 'CRYPTO' },
    TRADE_FORM_V2: orderPad,
  },
});
