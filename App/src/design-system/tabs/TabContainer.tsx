import { type ReactNode, startTransition, useContext, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Measured } from '@/design-system/frame/Measured';
import { Skeleton } from '@/design-system/screens/Skeleton';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { Pager } from '@/design-system/slides/Pager';
import { useMoving } from '@/design-system/slides/useMoving';
import { useTheme } from '@/design-system/theme/useTheme';
import { TabPanel } from './TabPanel';

interface Route {
  key: string;
}

export interface TabContainerProps<R extends Route> {
  navigationState: { index: number; routes: readonly R[] };
  renderScene: (scene: { route: R }) => ReactNode;
  /** Draws the tabs. `jumpTo` opens another one. */
  renderTabBar?: (bar: { index: number; routes: readonly R[]; jumpTo: (index: number) => void }) => ReactNode;
  /** The user has come to another tab. Its owner then changes the index. */
  handleChangeIndex: (index: number, source: 'containerTab') => unknown;
  /** True while the pages move. */
  handleToggleIsSwipeEnabled?: (isMoving: boolean) => unknown;
  disableSwipe?: boolean;
  /** How many pages on each side of the open one are built before the user comes there. */
  lazyPreloadDistance?: number;
  noTopMargin?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The keys of the pages that exist: the open one at once, its neighbours when there is time. They stay. */
function useBuilt({ index, routes }: TabContainerProps<Route>['navigationState'], distance: number) {
  const [built, setBuilt] = useState<readonly string[]>([]);
  const missing = (far: number) =>
    routes.flatMap(({ key }, i) => (Math.abs(i - index) <= far && !built.includes(key) ? key : []));
  const open = missing(0);
  if (open.length) setBuilt([...built, ...open]);
  const next = missing(distance).join('\n');
  useEffect(() => {
    if (next) startTransition(() => setBuilt((built) => [...built, ...next.split('\n')]));
  }, [next]);
  return built;
}

/** Pages below tabs that the owner draws. Inside a page that scrolls, it is as high as the open page. */
export function TabContainer<R extends Route>({
  navigationState,
  renderScene,
  ...props
}: TabContainerProps<R>) {
  const { index, routes } = navigationState;
  const { lazyPreloadDistance: distance } = props;
  const isScrolled = useContext(ScrolledContext);
  const built = useBuilt(navigationState, typeof distance === 'number' ? distance : 1);
  const [heights, setHeights] = useState<Readonly<Record<string, number>>>({});
  const jumpTo = (next: number) => {
    if (next !== index) props.handleChangeIndex(next, 'containerTab');
  };

  const follow = useMoving((isMoving) => props.handleToggleIsSwipeEnabled?.(isMoving));

  const open = routes[index]?.key ?? '';
  const pages = routes.map((route, i) => {
    const { key } = route;
    // a placeholder only where the user can swipe to, or where it gives the page its height; it stands still to save
    // work
    const hasOutline = isScrolled || Math.abs(i - index) <= 1;
    const page = built.includes(key)
      ? renderScene({ route })
      : hasOutline && <Skeleton type="market" isStill />;
    const panel = (
      <TabPanel key={key} isOpen={key === open} style={!isScrolled && styles.fill}>
        {page}
      </TabPanel>
    );
    if (!isScrolled) return panel;
    return (
      <Measured key={key} onHeight={(height) => setHeights((known) => ({ ...known, [key]: height }))}>
        {panel}
      </Measured>
    );
  });
  return (
    <View
      style={[
        !isScrolled && styles.fill,
        { marginTop: props.noTopMargin ? 0 : 24, backgroundColor: useTheme().screen.black01 },
        props.containerStyle,
      ]}
    >
      {props.renderTabBar?.({ index, routes, jumpTo })}
      {props.disableSwipe ? (
        pages.map((page, i) =>
          built.includes(String(page.key)) ? (
            <View key={page.key} style={i !== index ? styles.hidden : !isScrolled && styles.fill}>
              {page}
            </View>
          ) : null,
        )
      ) : (
        <Animated.View style={isScrolled ? [styles.growing, { height: heights[open] }] : styles.fill}>
          <Pager index={index} onIndex={jumpTo} onScroll={follow} style={!isScrolled && styles.fill}>
            {pages}
          </Pager>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
  growing: { overflow: 'hidden', transitionProperty: 'height', transitionDuration: 200 } as object,
});
