export { TabHeaderGroup as tabHeaderGroup } from './TabHeaderGroup';
export { TabStickyFooter as tabStickyFooter, TabStickyFooterItem as footerItem } from './TabStickyFooter';
