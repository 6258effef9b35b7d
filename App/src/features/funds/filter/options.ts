import { type DataHook, type EventDetails, withAttributes } from '@/core/layout';
import { toggleOption, useTicked } from './selection';

declare module '@/core/layout' {
  interface HookAttributes {
    /** The backend's name for an option of a filter, or for a group of options. */
    key?: string;
    /** The group that an option belongs to. */
    categoryKey?: string;
    /** In place of `color` as long as the option is ticked. */
    activeColor?: string;
    color?: string;
  }
}

interface Option {
  categoryKey?: string;
  key?: string;
  color?: string;
  activeColor?: string;
  eventDetails?: EventDetails;
}

/** The title of an option beside its box. */
export const useOptionTitle: DataHook = (node) => {
  const { categoryKey, key = '', color, activeColor } = (node.attributes ?? {}) as Option;
  const isTicked = useTicked(categoryKey, key);
  return { itemData: withAttributes(node, { color: isTicked ? activeColor : color }) };
};

/** The whole row of an option: a press anywhere on it ticks the option. */
export const useOptionRow: DataHook = (node) => {
  const { categoryKey = '', key = '', eventDetails = {} } = (node.attributes ?? {}) as Option;
  const actions = node.attributes?.actions;
  const onClick = {
    ...actions?.onClick,
    name: 'handleMFCheckbox',
    params: { categoryKey, key, eventDetails },
  };
  return { itemData: withAttributes(node, { actions: { ...actions, onClick } }) };
};

/** The box of an option. */
export const useOptionBox: DataHook = (node) => {
  const { categoryKey, key = '', eventDetails, color, activeColor } = (node.attributes ?? {}) as Option;
  const isSelected = useTicked(categoryKey, key);
  const tick = () => toggleOption(categoryKey, key, eventDetails);
  return {
    itemData: withAttributes(node, {
      isSelected,
      labelColor: isSelected ? activeColor : color,
      actions: { ...node.attributes?.actions, onClick: { name: tick } },
    }),
  };
};
