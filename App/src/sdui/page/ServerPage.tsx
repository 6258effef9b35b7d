import { type ComponentProps, type ReactNode, useMemo } from 'react';
import { View } from 'react-native';
import { getStackLength, goBack } from '@/core/navigation/navigation';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { useThemeName } from '@/design-system/frame/widget';
import { CustomDynamicView } from '@/design-system/screens/CustomDynamicView';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { themes } from '@/design-system/theme/theme';
import type { ScreenState } from '@/sdui/core/nodeContext';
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
  /** Stays above everything that the server sends, and is there before. */
  header?: ReactNode;
  /** The layout brings the body of the screen itself. */
  isWhole?: boolean;
}

const count = (value: unknown) => (typeof value === 'number' ? value : 0);

interface ShownProps extends Omit<PageOptions, 'header'> {
  layout: ServerLayout;
  page: ServerPageState;
}

function Shown({ layout, page, patches, body, isWhole, place, steps, ...facts }: ShownProps) {
  const theme = useThemeName();
  const { attributes } = layout;
  const nodes = useMemo(
    () => (patches ? patchNodes(layout.nodes, patches) : layout.nodes),
    [layout.nodes, patches],
  );
  const pinned = count(attributes.stickyFooterIndex ?? body?.stickyFooterIndex);
  const children = useLayoutNodes(nodes, { place, steps, pinned });
  const refreshControl = attributes.removePtr ? undefined : (
    <PullToRefresh
      isRefreshing={page.isRefreshing}
      onRefresh={() => page.refresh()}
      colour={themes[theme].text.white}
    />
  );
  return (
    <Screen refresh={page.isRefreshing} {...facts}>
      {isWhole || attributes.fragmentContainer ? (
        <View style={{ flex: 1 }}>{children}</View>
      ) : attributes.isNativeView ? (
        <CustomDynamicView {...attributes} refreshControl={refreshControl}>
          {children}
        </CustomDynamicView>
      ) : (
        <ScreenBody
          color="black01"
          horizontalPadding="sm"
          stickyFooterBackground="black1"
          {...body}
          {...attributes}
          refreshControl={refreshControl}
        >
          {children}
        </ScreenBody>
      )}
    </Screen>
  );
}

/** A page in whatever state it is: in outline, shown, or failed with a way on. */
export const PageView = ({ page, header, ...options }: { page: ServerPageState } & PageOptions) => (
  <>
    {header}
    {page.hasFailed ? (
      <LoadFailed
        onRetry={page.retry}
        onBack={!header && getStackLength() > 1 ? () => goBack() : undefined}
      />
    ) : page.layout ? (
      <Shown layout={page.layout} page={page} {...options} />
    ) : (
      <ScreenBody shimmerType="profile_mandate" {...options.body} isLoading />
    )}
  </>
);

/** A screen that the server describes. Screens that need the page's state call `useServerPage` themselves. */
export const ServerPage = ({ request, ...options }: { request: PageRequest } & PageOptions) => (
  <PageView page={useServerPage(request)} {...options} />
);
