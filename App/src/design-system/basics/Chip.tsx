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

const fills = { green: 'market_up', red: 'market_down' } as const;
const arrows = { up_triangle_white: true, down_triangle_white: false };
const height = space(7);

/** A change, as a percentage with a triangle, on the colour of a rising or a falling market. */
export const Chip = widget<ChipProps>(
  'Chip',
  {
    skeleton: () => <Shimmer style={{ width: 72, height, borderRadius: height / 2, alignSelf: 'center' }} />,
  },
  ({ label = '', icon, color, accessLabel }) => {
    const fill = own(fills, color);
    const isUp = own(arrows, icon);
    const look = { variant: 'label1', weight: 700, accessibilityLabel: accessLabel } as const;
    const textColour = fill ? 'white_white' : 'white';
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
        {isUp !== undefined ? (
          <ChangeFigure change={{ isUp, text: label }} colours={[textColour, textColour]} {...look} />
        ) : (
          <>
            {!!icon && <Icon name={icon} size="xxxs" sameForLight={fill !== undefined} />}
            <Text color={textColour} {...look}>
              {label}
            </Text>
          </>
        )}
      </Card>
    );
  },
);
