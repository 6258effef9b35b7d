/*
 * Draws a short label on a coloured card and chooses between two contents by the icon. The two
 * white triangle names stand for a direction, which goes to ChangeFigure together with the label;
 * another icon, or none, leads to a plain Icon and Text. Fill and ink come from one lookup by
 * colour, so they change together.
 */
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { ChipColour, IconName } from '@/design-system/theme/vocabulary';
import { Card } from './Card';
import { ChangeFigure } from './ChangeFigure';
import { Icon } from './Icon';
import { Shimmer } from './Shimmer';
import { Text } from './Text';

export interface ChipProps {
  label?: string;
  icon?: IconName;
  color?: ChipColour;
  accessLabel?: string;
}

const looks = {
  green: { fill: 'market_up', ink: 'white_white' },
  red: { fill: 'market_down', ink: 'white_white' },
  grey: { fill: 'grey_grey', ink: 'black01' },
} as const;
const arrows = { up_triangle_white: 1, down_triangle_white: -1 } as const;
const height = space(7);

/** A change, as a percentage with a triangle, on the colour of a rising, a falling or a still market. */
export const Chip = widget<ChipProps>(
  'Chip',
  {
    // Half the height as radius gives the placeholder round ends, and it is as high as the loaded
    // chip.
    skeleton: () => <Shimmer style={{ width: 72, height, borderRadius: height / 2, alignSelf: 'center' }} />,
  },
  ({ label = '', icon, color, accessLabel }) => {
    // Where the lookup finds no colour, fill stays undefined: the card becomes transparent and the
    // ink falls back to 'white'.
    const { fill, ink = 'white' } = own(looks, color) ?? {};
    // Gives 1 for up and -1 for down. Both are truthy, so the plain test below separates them from
    // an icon without a direction.
    const direction = own(arrows, icon);
    const look = { variant: 'label1', weight: 700, accessibilityLabel: accessLabel } as const;
    return (
      <Card
        color={fill ?? 'transparent'}
        radius="lg"
        px="xs"
        height={height}
        gap={space(0.5)}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        alignSelf="center"
      >
        {direction ? (
          <ChangeFigure change={{ direction, text: label }} colours={[ink, ink, ink]} {...look} />
        ) : (
          <>
            {!!icon && <Icon name={icon} size="xxxs" sameForLight={fill !== undefined} />}
            <Text color={ink} {...look}>
              {label}
            </Text>
          </>
        )}
      </Card>
    );
  },
);
