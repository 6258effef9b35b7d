import { View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { recordsIn } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useLayoutNodes } from '@/sdui/page/LayoutNodes';

const NONE: readonly LayoutNode[] = [];

interface Route {
  key?: string;
  title?: string;
}

/** The tabs of a layout, each with its nodes. A place that was left empty is no tab. */
export const tabsIn = (routes: readonly Route[], pages: readonly (readonly LayoutNode[])[]) =>
  routes.flatMap((route, i) =>
    recordsIn([route]).length
      ? [{ key: String(route.key ?? i), name: String(route.title ?? 'TAB'), nodes: pages[i] }]
      : [],
  );

/** The nodes of a tab, without gaps between them: they bring their own. */
export function ComponentRenders({ data }: { data?: readonly LayoutNode[] }) {
  const nodes = useLayoutNodes(data ?? NONE);
  return <View style={{ flexGrow: 1, paddingHorizontal: space(4), paddingBottom: space(4) }}>{nodes}</View>;
}

/** The nodes of a tab as a list. */
export const TabViewBody = widget<{ bodyItems?: readonly LayoutNode[] }>(
  'TabViewBody',
  {},
  ({ bodyItems }) => {
    const nodes = useLayoutNodes(bodyItems ?? NONE);
    if (!bodyItems?.length) return null;
    return <View style={{ gap: space(4), padding: space(4), paddingBottom: space(10) }}>{nodes}</View>;
  },
);
