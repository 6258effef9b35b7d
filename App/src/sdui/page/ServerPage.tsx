import { type ComponentProps, type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getStackLength, goBack } from '@/core/navigation/navigation';
import { PullToRefresh } from '@/core/platform/PullToRefresh';
import { Boundary } from '@/design-system/frame/widget';
import { CustomDynamicView } from '@/design-system/screens/CustomDynamicView';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { useTheme } from '@/design-system/theme/useTheme';
import type { ScreenState } from '@/sdui/core/nodeContext';
import { type ListOptions, Screen, useLayoutNodes } from './LayoutNodes';
import { LoadFailed } from './LoadFailed';
import { type Patches, patchNodes } from './patchNodes';
import type { ServerLayout } from './readPage';
import { type PageRequest, type ServerPageState, useServerPage } from './useServerPage';

export interface PageOptions extends Omit<ListOptions, 'pinned'>, Partial<Omit<ScreenState, 'refresh'>> {
  /** Changes to the server's nodes. Keep it stable. */
  patches?: Patches;
  /** Properties of the body around the nodes; those that the server sends win. */
  body?: Partial<ComponentProps<typeof ScreenBody>>;
  /** Stays above everything that the server sends, and is shown before the page has loaded. */
  header?: ReactNode;
  /** Shown while the page loads, in place of the outline that `body` names. */
  outline?: ReactNode;
  /** The layout brings the body of the screen itself. */
  isWhole?: boolean;
  /** The page lies in another one, which has the way back. */
  isPart?: boolean;
}

/** A backend may write it as a text. */
const count = (value: unknown) => Number(value) || 0;

interface ShownProps extends Omit<PageOptions, 'header' | 'isPart' | 'outline'> {
  layout: ServerLayout;
  page: ServerPageState;
}

function Shown({ layout, page, patches, body, isWhole, place, steps, ...facts }: ShownProps) {
  const { text } = useTheme();
  const { attributes } = layout;
  const nodes = useMemo(
    () => (patches ? patchNodes(layout.nodes, patches) : layout.nodes),
    [layout.nodes, patches],
  );
  // the page's own footer is there, whatever the layout says
  const pinned = Math.max(count(attributes.stickyFooterIndex), count(body?.stickyFooterIndex));
  const children = useLayoutNodes(nodes, { place, steps, pinned });
  const fixed = {
    stickyFooterIndex: pinned,
    refreshControl: attributes.removePtr ? undefined : (
      <PullToRefresh
        isRefreshing={page.isPulled}
        onRefresh={() => page.refresh('pull')}
        colour={text.white}
      />
    ),
    onError: page.discard,
  };
  return (
    <Screen refresh={page.isRefreshing} {...facts}>
      {isWhole || attributes.fragmentContainer ? (
        <View style={{ flex: 1 }}>{children}</View>
      ) : attributes.isNativeView ? (
        <CustomDynamicView isFooterFirst {...attributes} {...fixed}>
          {children}
        </CustomDynamicView>
      ) : (
        <ScreenBody
          color="black01"
          horizontalPadding="sm"
          stickyFooterBackground="black1"
          isKeyboardAware
          {...body}
          {...attributes}
          {...fixed}
        >
          {children}
        </ScreenBody>
      )}
    </Screen>
  );
}

/** Outlines that begin below the header. All others leave room for the back arrow. */
const headless: readonly unknown[] = ['market', 'orderHistory', 'portfolio', 'select_earn'];

/**
 * The outline of a page that is loading. The page's own header comes with the layout, so until then this has a way
 * back.
 */
const Outline = ({ onBack, outline, ...body }: OutlineProps) => (
  <View style={{ flex: 1 }}>
    {onBack && (
      <View style={outline || headless.includes(body.shimmerType) ? undefined : styles.over}>
        <PageHeader onBack={onBack} />
      </View>
    )}
    {outline ?? <ScreenBody shimmerType="profile_mandate" {...body} isLoading />}
  </View>
);
type OutlineProps = { onBack?: () => void } & Pick<PageOptions, 'outline'> & PageOptions['body'];
const styles = StyleSheet.create({ over: { position: 'absolute', top: 0, left: 0, zIndex: 1 } });

/** A page in whatever state it is: in outline, shown, or failed with a way on. */
export function PageView({
  page,
  header,
  isPart,
  outline,
  ...options
}: { page: ServerPageState } & PageOptions) {
  const onBack = !header && !isPart && getStackLength() > 1 ? () => goBack() : undefined;
  return (
    <>
      {header}
      {page.hasFailed ? (
        <LoadFailed onRetry={page.retry} onBack={onBack} />
      ) : page.layout ? (
        <Boundary report={page.discard}>
          <Shown layout={page.layout} page={page} {...options} />
        </Boundary>
      ) : (
        <Outline onBack={onBack} outline={outline} {...options.body} />
      )}
    </>
  );
}

/** A screen that the server describes. Screens that need the page's state call `useServerPage` themselves. */
export const ServerPage = <V extends object>({
  request,
  ...options
}: { request: PageRequest<V> } & PageOptions) => <PageView page={useServerPage(request)} {...options} />;
