/*
 * Draws a title at the left and a search icon at the right of one row.
 */
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

export interface SearchNavigationHeaderProps {
  /**
   * Also names the icon for screen readers: "Market" gives "Search Market". A long title shrinks
   * rather than pushing the icon out.
   */
  title?: string;
  /**
   * Attached to the icon alone; pressing the title or the card does nothing.
   */
  onClick?: (event?: unknown) => unknown;
}

/** The head of a page that can be searched. */
export const SearchNavigationHeader = widget<SearchNavigationHeaderProps>(
  'SearchNavigationHeader',
  {},
  ({ title = '', onClick }) => (
    <Card
      color="black1"
      radius="zero"
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      px="md"
      pt="lg"
      pb="md"
      gap={16}
    >
      <Text weight={800} variant="header3" flexShrink={1}>
        {title}
      </Text>
      <Icon
        name="search_white"
        size="xs"
        isPadding
        accessibilityLabel={`Search ${title}`}
        onClick={onClick}
      />
    </Card>
  ),
);
