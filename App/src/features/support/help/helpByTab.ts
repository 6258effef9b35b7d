import { type DataHook, withAttributes } from '@/core/layout';
import { own } from '@/core/records';
import { useStore } from '@/data/store/useStore';

/** The name of a node's action for each tab. All other tabs are about funds, and use `mfOnClick`. */
const actionOf = { crypto: 'onClick', fd: 'fdOnClick' };

/**
 * A link to the help beside a form: it opens the help for the chosen tab. `tab` is the entry with the name of that tab.
 */
const helpByTab =
  (tab: string): DataHook =>
  (node) => {
    const itemData = useStore((_, entry) => {
      const actions = node.attributes?.actions ?? {};
      const name = own(actionOf, entry(tab) || 'crypto') ?? '';
      return withAttributes(node, { actions: { ...actions, onClick: actions[name] ?? actions.mfOnClick } });
    });
    return { itemData };
  };

export const useBankAdditionHelp = helpByTab('bankDetailsSelectedIndex');
export const useUserVerificationHelp = helpByTab('selectedDynamicTabType');
