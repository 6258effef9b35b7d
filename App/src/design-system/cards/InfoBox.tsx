import { Box } from '@/design-system/basics/Box';
import { Card } from '@/design-system/basics/Card';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { cardColours } from '@/design-system/theme/colours';
import { palette } from '@/design-system/theme/palette';
import type { CardColour, IconName, Size, TextAlign } from '@/design-system/theme/vocabulary';

export interface InfoBoxProps {
  text: string;
  /** "secondary" has a title, and an icon of its own at the right. */
  variant?: string;
  title?: string;
  cardColor?: CardColour;
  textAlign?: TextAlign;
  iconName?: IconName;
  iconSize?: Size;
  titleProps?: TextProps;
  subTitleProps?: TextProps;
  iconProps?: IconProps;
}

/** Whether a card colour is the same in both themes. The text on it then stays white in both. */
function isColoured(name: CardColour) {
  const colour = palette[cardColours[name]];
  return typeof colour === 'string' && colour !== 'transparent';
}

/** A note on a coloured card. */
export const InfoBox = widget<InfoBoxProps>(
  'InfoBox',
  { required: ['text'] },
  ({ text, title, cardColor = 'purple01', textAlign = 'left', ...props }) => {
    const note = (look?: TextProps) => (
      <Text weight={700} variant="label2" textAlign={textAlign} {...look}>
        {text}
      </Text>
    );
    const row = { flexDirection: 'row', alignItems: 'center', gap: 12 } as const;
    if (props.variant !== 'secondary')
      return (
        <Card color={cardColor} p="sm" testId={props.testId} {...row}>
          <Icon name="circled_info_white" sameForLight={isColoured(cardColor)} />
          <Box flex={1}>
            {note({ variant: 'label1', color: isColoured(cardColor) ? 'white_white' : 'white' })}
          </Box>
        </Card>
      );
    return (
      <Card color={cardColor} p="sm" testId={props.testId} {...row}>
        <Box flex={1}>
          {!!title && (
            <Text variant="label1" weight={700} textAlign={textAlign} {...props.titleProps}>
              {title}
            </Text>
          )}
          {note(props.subTitleProps)}
        </Box>
        <Icon
          name={props.iconName ?? 'circled_info_white'}
          size={props.iconSize ?? 'xxs'}
          {...props.iconProps}
        />
      </Card>
    );
  },
);
