import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { readPath } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { log } from '@/features/funds/account/log';
import { type Patches, patchNodes } from '@/sdui/page/patchNodes';
import { NOBODY } from './edit';
import { MOST, useNominees } from './nominees';
import { UNDER_WAY } from './submit';

declare module '@/core/layout' {
  interface HookAttributes {
    /** The label of the edit button while the user edits the list. */
    labelSave?: string;
  }
}

const useIsEditing = () => useStore((_, entry) => entry('nomineeListEdit') === true);

const withChildren = (node: LayoutNode, patches: Patches) => ({
  itemData: { ...node, subComponents: patchNodes(node.subComponents ?? [], patches) },
});

const childOf = (node: LayoutNode, name: string) =>
  node.subComponents?.find(({ componentIdentifier }) => componentIdentifier === name);

/** Shows the guardian on a nominee's card. Only minors have one. */
export const useGuardianCard: DataHook = (node) => ({
  itemData: childOf(node, 'nomineeGaurdianHr_main')?.attributes?.text ? node : null,
});

/** A card makes room for the cross beside it. */
export const useNomineeCard: DataHook = (node) => ({
  itemData: withAttributes(node, { width: useIsEditing() ? '90%' : '100%' }),
});

export const useRemoveControl: DataHook = (node) => {
  const id = childOf(node, 'nomineeCrossIcon')?.attributes?.id;
  const ask = () => {
    log('Remove Nominee BottomSheet Shown');
    setEntries({ deleteNominee: { id, showBottomSheet: true } });
  };
  return { itemData: withAttributes(node, { onClick: ask }) };
};

export const useListButtons: DataHook = (node) => {
  const isEditing = useIsEditing();
  const isFull = useNominees().length >= MOST;
  const isLoading = useStore((_, entry) => entry(UNDER_WAY) === true);
  return withChildren(node, {
    buttonAnotherNominee_main: (button) =>
      isFull || isEditing || isLoading ? withAttributes(button, { disabled: true }) : button,
    buttonDone_main: (button) =>
      isEditing || isLoading ? withAttributes(button, { disabled: isEditing, isLoading }) : button,
  });
};

export const useListHeader: DataHook = (node) => {
  const isEditing = useIsEditing();
  return withChildren(node, {
    editPill_main: (pill) => (isEditing ? withAttributes(pill, { label: pill.attributes?.labelSave }) : pill),
    nomineeDetailsBack: (arrow) =>
      withAttributes(arrow, { onClick: () => setEntries({ mfNomineeGoBack: true }) }),
  });
};

export const useRemoveSheet: DataHook = (node) => {
  const isVisible = useStore((_, entry) => readPath(entry('deleteNominee'), 'showBottomSheet') === true);
  return {
    itemData: withAttributes(node, { isVisible, onClose: () => setEntries({ deleteNominee: NOBODY }) }),
  };
};

export const useShareSheet: DataHook = (node) => {
  const isVisible = useStore((_, entry) => entry('nomineePercentageBottomSheet') === true);
  const close = () => setEntries({ nomineePercentageBottomSheet: false });
  return { itemData: withAttributes(node, { isVisible, onClose: close }) };
};
