import { type ComponentProps, type ReactNode, useMemo } from 'react';
import { View } from 'react-native';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { ScreenBody } from '@/design-system/containers/ScreenBody';
import { themes } from '@/design-system/foundation/theme';
import { useThemeName } from '@/design-system/foundation/widget';
import type { ScreenState } from '@/sdui/core/screen';
import { type ListOptions, Screen, useLayoutNodes } from './LayoutNodes';
import { LoadFailed } from './LoadFailed';
import { type Patches, patchNodes } from './patchNodes';
import type { ServerLayout } from './readPage';
import { type PageRequest, type ServerPageState, useServerPage } from './useServerPage';

export interface PageOptions extends Omit<ListOptions, 'pinned'>, Partial<Omit<ScreenState, 'refresh'>> {
  /** Changes to the server's nodes. Keep it stable. */
  patches?: Patches;
  /** Properties of the body around the nodes; where the server sends them too, its own hold. */
  body?: Partial<ComponentProps<typeof ScreenBody>>;
  /** Stays above everything that the server sends. */
  header?: ReactNode;
}
const NO_PATCHES: Patches = {};

const count = (value: unknown) => (typeof value === 'number' ? value : 0);

interface ShownProps extends PageOptions {
  layout: ServerLayout;
  page: ServerPageState;
}

function Shown({ layout, page, patches = NO_PATCHES, body, header, place, steps, ...facts }: ShownProps) {
  const theme = useThemeName();
  const { attributes } = layout;
  const pinned = count(attributes.stickyFooterIndex ?? body?.stickyFooterIndex);
  const nodes = useMemo(() => patchNodes(layout.nodes, patches), [layout.nodes, patches]);
  const elements = useLayoutNodes(nodes, { place, steps, pinned });
  // a page whose only node scrolls by itself
  if (attributes.fragmentContainer)
    return (
      <Screen refresh={page.isRefreshing} {...facts}>
        <View style={{ flex: 1 }}>
          {header}
          {elements}
        </View>
      </Screen>
    );
  const refreshControl = attributes.removePtr ? undefined : (
    <PullToRefresh
      isRefreshing={page.isRefreshing}
      onRefresh={() => page.refresh()}
      colour={themes[theme].text.white}
    />
  );
  return (
    <Screen refresh={page.isRefreshing} {...facts}>
      <ScreenBody
        color="black01"
        horizontalPadding="sm"
        stickyFooterBackground="black1"
        refreshControl={refreshControl}
        {...body}
        {...attributes}
        stickyHeaderIndex={count(attributes.stickyHeaderIndex ?? body?.stickyHeaderIndex) + (header ? 1 : 0)}
      >
        {header ? [header, ...elements] : elements}
      </ScreenBody>
    </Screen>
  );
}

/** A page in whatever state it is: in outline, shown, or failed with a way on. */
export function PageView({ page, ...options }: { page: ServerPageState } & PageOptions) {
  if (page.hasFailed) return <LoadFailed onRetry={page.retry} />;
  if (page.layout) return <Shown layout={page.layout} page={page} {...options} />;
  return <ScreenBody shimmerType="profile_mandate" {...options.body} isLoading />;
}

/** A screen that the server describes. Screens that need the page's state call `useServerPage` themselves. */
export const ServerPage = ({ request, ...options }: { request: PageRequest } & PageOptions) => (
  <PageView page={useServerPage(request)} {...options} />
);
