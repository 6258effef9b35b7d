import { type ActionDescriptor, type DataHook, withAttributes } from '@/core/layout';
import { mapRecord } from '@/core/records';
import { type ReadEntry, useStore } from '@/data/store/useStore';

const SUBMIT = 'submitForm_main';
const PROGRESS = 'riskProfileSubmitButtonLoadingStatus';

const keysOf = ({ stateIdentifier }: ActionDescriptor) =>
  Array.isArray(stateIdentifier) ? (stateIdentifier as readonly string[]) : [];

const isAnswered = (entry: unknown) =>
  !(entry === undefined || entry === null || entry === '' || Number.isNaN(entry)) &&
  !(Array.isArray(entry) && !entry.length);

/** Whether the form's entries are there. With several actions the last one decides. */
const isReady = (actions: readonly ActionDescriptor[], entry: ReadEntry) => {
  const last = actions.at(-1);
  return !last || (keysOf(last).length > 0 && keysOf(last).every((key) => isAnswered(entry(key))));
};

/** A button that sends the entries of a form, as soon as all are there. */
export const useFormSubmit: DataHook = (node) => {
  const attributes = useStore((_, entry) => {
    if (node.componentIdentifier !== SUBMIT) return undefined;
    const { actions = {}, ...own } = node.attributes ?? {};
    const progress = entry(PROGRESS) ?? 0;
    return {
      disabled: !isReady(Object.values(actions), entry),
      ...own,
      actions: mapRecord(actions, (action) => {
        const descriptor = action as ActionDescriptor;
        const entries = Object.fromEntries(keysOf(descriptor).map((key) => [key, entry(key)]));
        return { ...descriptor, params: { ...descriptor.params, ...entries } };
      }),
      isHaveProgressBar: !!progress,
      progressBarPercentage: progress === 100 ? 0 : progress,
      progressDuration: progress === 100 ? 100 : 2000,
    };
  });
  return attributes && { itemData: withAttributes(node, attributes) };
};
