import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { useStore } from '@/data/store/useStore';
import { runAction } from '@/sdui/kit/runAction';

/** Passes the chosen language to the switch's action: the switch itself only reports the position of the label. */
function languageSwitch(node: LayoutNode, defaultIndex: number): LayoutNode {
  const { labels, actions } = node.attributes ?? {};
  const change = actions?.onClick;
  const choose = (place: unknown) =>
    runAction(change?.name, change, Array.isArray(labels) ? labels[Number(place)] : undefined);
  return withAttributes(node, { defaultIndex, actions: { ...actions, onClick: { name: choose } } });
}

/** Switches the help topics between English and another language. */
export const useSwitchButtonToggle: DataHook = (node) => {
  const isOther = useStore((_, entry) => (entry('supportTopicsLang') || 'English') !== 'English');
  const subComponents = node.subComponents?.map((child) =>
    child.type === 'switchButton' ? languageSwitch(child, Number(isOther)) : child,
  );
  return { itemData: { ...node, subComponents } };
};
