/*
 * Lays out an icon and one or two lines of text in a row, with a close icon at the end if there is
 * a handler for it. The card keeps no state about being closed: it only calls the handler, and
 * whoever renders it has to take it away.
 */
import { Box } from '@/design-system/basics/Box';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { CardColour, IconName, Size } from '@/design-system/theme/vocabulary';

export interface AlertCardProps {
  icon: IconName;
  /**
   * Falls back to `lg`.
   */
  iconSize?: Size;
  title: string;
  /**
   * An empty text counts as none, so no blank second line is drawn.
   */
  subTitle?: string;
  backgroundColor?: CardColour;
  /**
   * Its presence alone brings up the close icon and the box around it; without it the text gets
   * that width too.
   */
  onRemove?: () => unknown;
  titleAccessLabel?: string;
  subTitleAccessLabel?: string;
}

/** A message, which the user can close where `onRemove` is set. */
export const AlertCard = widget<AlertCardProps>(
  'AlertCard',
  { required: ['icon', 'title'] },
  ({ icon, title, subTitle, onRemove, ...props }) => (
    <Card color={props.backgroundColor ?? 'black01'} flexDirection="row" testId={props.testId}>
      <Box flex={1} flexDirection="row" alignItems="center" p="4b">
        <Icon name={icon} size={props.iconSize ?? 'lg'} />
        <Box flex={1} ml="4b">
          <Text variant="title2" weight={700} accessibilityLabel={props.titleAccessLabel}>
            {title}
          </Text>
          {!!subTitle && (
            <Text variant="value4" color="grey01_black04" accessibilityLabel={props.subTitleAccessLabel}>
              {subTitle}
            </Text>
          )}
        </Box>
      </Box>
      {onRemove && (
        <Box p="4b">
          <Icon name="close_white" size="xxxxs" isPadding accessibilityLabel="Close" onClick={onRemove} />
        </Box>
      )}
    </Card>
  ),
);
