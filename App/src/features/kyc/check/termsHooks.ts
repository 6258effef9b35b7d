import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { type DataHook, withAttributes } from '@/core/layout';
import { type AnyRecord, isRecord, isSame } from '@/core/records';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';

/** Holds the terms of the sheet and what the user has ticked. This list is sent when the terms are saved. */
const LIST = 'consentData';

declare module '@/core/layout' {
  interface HookAttributes {
    /** Which of the terms a box is for. */
    consentDataId?: string | number;
    /** Only the button has it: all terms, each with its `id` and `isChecked`. */
    consentData?: readonly AnyRecord[];
  }
}

const termsIn = (list: unknown): readonly unknown[] => (Array.isArray(list) ? list : []);

/** A box for one of the terms. It begins as its own layout says, whatever the list says. */
export const useTosCheckBox: DataHook = (node) => {
  const { consentDataId: mine, isChecked } = node.attributes ?? {};
  const isMine = (term: unknown): term is AnyRecord => isRecord(term) && isSame(term.id, mine);
  const tick = (isTicked: boolean) => {
    const terms = termsIn(entries()[LIST]);
    setEntries({ [LIST]: terms.map((term) => (isMine(term) ? { ...term, isChecked: isTicked } : term)) });
  };
  const held = useStore((_, entry) => termsIn(entry(LIST)).find(isMine));
  const isListed = held !== undefined;
  const begin = useEffectEvent(() => tick(isChecked === true));
  useEffect(() => {
    if (isListed) begin();
  }, [isListed]);
  return { itemData: withAttributes(node, { isSelected: held?.isChecked === true, onClick: tick }) };
};

/** Writes the list of terms into the store, and disables the button until the user has agreed to all of them. */
export const useTosSubmitButton: DataHook = (node) => {
  const list = node.attributes?.consentData;
  const bring = useEffectEvent(() => setEntries({ [LIST]: list }));
  // runs before the effects of the boxes, which write into this list
  useLayoutEffect(() => bring(), []);
  const itemData = useStore((_, entry) => {
    const terms = termsIn(entry(LIST));
    const isAgreed = terms.length > 0 && terms.every((term) => isRecord(term) && term.isChecked === true);
    return withAttributes(node, { disabled: !isAgreed });
  });
  return { itemData };
};
