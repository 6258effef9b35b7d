import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import type { AnyRecord } from '@/core/records';
import { useStore } from '@/data/store/useStore';
import type { IconName, Size } from '@/design-system/theme/vocabulary';
import { useWallet } from '@/features/shared/balances/useWallet';
import { depositTitle } from './depositClick';

declare module '@/core/layout' {
  interface HookAttributes {
    /** The icon of the deposit button while it is disabled. */
    disabledIcon?: IconName;
    disabledIconSize?: Size;
  }
}

/** The deposit button with the amount in its title, and in the parameters of its action. */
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

/** The footer of a deposit: two notes, which are hidden while the user types, and the button for the next page. */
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
    // hidden, not removed: otherwise the button would be mounted anew, and miss the press that ends the typing
    return i < 2 && isTyping ? withAttributes(child, { isHide: true }) : child;
  });
  return { itemData: { ...node, subComponents } };
};

/** Fills a card with the balance of the rupee wallet. */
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
