import { View, type ViewProps } from 'react-native';

/**
 * The page of a tab. Nothing in a page that is not open can get the focus: a browser would scroll to it, and so open
 * the page.
 */
export const TabPanel = ({ isOpen, ...view }: ViewProps & { isOpen: boolean }) => (
  <View {...view} role="tabpanel" aria-hidden={!isOpen} {...{ inert: !isOpen }} />
);
