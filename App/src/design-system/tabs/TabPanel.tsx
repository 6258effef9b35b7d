import { View, type ViewProps } from 'react-native';

/**
 * The page of a tab. Beside the open one it lies out of sight, and out of reach: a browser would scroll to what takes
 * the focus there, and so open the page.
 */
export const TabPanel = ({ isOpen, ...view }: ViewProps & { isOpen: boolean }) => (
  <View {...view} role="tabpanel" aria-hidden={!isOpen} {...{ inert: !isOpen }} />
);
