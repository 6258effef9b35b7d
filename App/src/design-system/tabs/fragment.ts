/*
 * Registers the tab components under the names that layouts use. Six are imported directly; the
 * other three load through './widgets', whose export names must equal the strings listed in
 * `later`.
 */
import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { BottomNav } from './BottomNav';
import { BottomNavItem } from './BottomNavItem';
import { CollapsibleTab } from './CollapsibleTab';
import { Tab, TabItem } from './Tab';
import { TabFooter } from './TabFooter';

export const tabs = fragment({
  components: {
    bottomNav: () => BottomNav,
    bottomNavItem: () => BottomNavItem,
    collapsibleTabContainer: () => CollapsibleTab,
    tabContainer: () => Tab,
    tabFooter: () => TabFooter,
    tabItem: () => TabItem,
    ...later(() => import('./widgets'), ['footerItem', 'tabHeaderGroup', 'tabStickyFooter']),
  },
});
