import { type DataHook, withAttributes } from '@/core/layout';
import { own } from '@/core/records';
import { useStore } from '@/data/store/useStore';

/** Under which names a node brings its action for each tab. All other tabs are of funds. */
const actionOf = { crypto: 'onClick', fd: 'fdOnClick' };

/** Help beside a form: leads to what the chosen tab's users ask. `tab` is the entry that names the tab. */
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
