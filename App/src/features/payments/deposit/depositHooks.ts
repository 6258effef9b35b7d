import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import type { AnyRecord } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import type { IconName, Size } from '@/design-system/theme/vocabulary';
import { useWallet } from '@/features/shared/balances/balance';
import { depositTitle } from './depositClick';

declare module '@/core/layout' {
  interface HookAttributes {
    /** What the button of a deposit has in place of its icon, while it is off. */
    disabledIcon?: IconName;
    disabledIconSize?: Size;
  }
}

/** The button names the amount that the user has entered, and takes it along. */
function withAmount(button: LayoutNode, amount: number, isOff: boolean, facts: AnyRecord): LayoutNode {
  const { icon, iconSize, disabledIcon, disabledIconSize, actions = {} } = button.attributes ?? {};
  const { onClick } = actions;
  return withAttributes(button, {
    title: depositTitle(amount, facts.isUSStock ? 'USD' : 'INR'),
    disabled: isOff,
    icon: isOff ? disabledIcon : icon,
    iconSize: isOff ? disabledIconSize : iconSize,
    actions: {
      ...actions,
      onClick: { ...onClick, params: { ...onClick?.params, ...facts, depositAmount: amount } },
    },
  });
}

/** Below the amount of a deposit: two notes, which make room while the user types, and the button that leads on. */
export const useDepositFooter: DataHook = (node) => {
  const { typed, error, isTyping } = useStore(({ localState }) => ({
    typed: localState.depositInputVal,
    error: localState.depositInputError,
    isTyping: localState.depositInputFocussed,
  }));
  const inr_free_balance = useWallet();
  const us_stock_balance = useWallet('USST');
  const amount = parseAmount(typed) ?? 0;
  const facts = { isUSStock: node.attributes?.type === 'us_stock', inr_free_balance, us_stock_balance };
  const subComponents = node.subComponents?.map((child, i) => {
    if (child.componentIdentifier === 'depositFormButton_main')
      return withAmount(child, amount, !!error || !(amount > 0), facts);
    // without them in the list, the button would be another one, and miss the press that ends the typing
    return i < 2 && isTyping ? withAttributes(child, { isHide: true }) : child;
  });
  return { itemData: { ...node, subComponents } };
};

/** What lies in the wallet for rupees. */
export const useDepositBalance: DataHook = (node) => {
  const balance = formatCurrency(useWallet(), { stripTrailingZeros: true });
  return {
    itemData: withAttributes(node, {
      balance,
      label: 'Current Balance',
      backgroundColor: 'green08',
      currency: '₹',
    }),
  };
};
