import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/design-system/basics/Icon';
import { Picture } from '@/design-system/basics/Picture';
import { Text } from '@/design-system/basics/Text';
import { paddings } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, PaddingKey } from '@/design-system/theme/vocabulary';

export interface LayeredIconProps {
  /** Diameter of the largest ring. */
  width?: number;
  /** The colours, from the largest ring to the disc in the middle. */
  colors?: readonly CardColour[];
  /** How much narrower each ring is than the one around it. */
  layerSpacing?: number;
  iconSrc?: string;
  iconPadding?: PaddingKey;
  /** A second picture on a small disc at the lower right, beside a mark for success or failure. */
  companyIconSrc?: string;
  companyIconBackgroundColor?: CardColour;
  companyIconBorderWidth?: number;
  isFailed?: boolean;
}

const BADGE = 40;

interface RingsProps {
  colours: readonly CardColour[];
  width: number;
  spacing: number;
  padding: number;
  children: ReactNode;
}

function Rings({ colours: [colour, ...inner], width, children, ...props }: RingsProps) {
  const { card } = useTheme();
  return (
    <View
      style={{
        width,
        height: width,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: width / 2,
        backgroundColor: (colour && card[colour]) ?? card.white_white,
        padding: inner.length ? 0 : props.padding,
      }}
    >
      {inner.length ? (
        <Rings {...props} colours={inner} width={width - props.spacing}>
          {children}
        </Rings>
      ) : (
        children
      )}
    </View>
  );
}

const round = { width: '100%', height: '100%', borderRadius: 100 } as const;

/** A picture that is surrounded by rings. */
export function LayeredIcon({ width = 100, colors = [], layerSpacing = 2, ...props }: LayeredIconProps) {
  const { card } = useTheme();
  const { iconPadding = '0b', companyIconSrc, companyIconBorderWidth = 2 } = props;
  return (
    <View>
      <Rings
        colours={colors}
        width={width}
        spacing={layerSpacing}
        padding={Math.trunc(paddings.box[iconPadding])}
      >
        <Picture addresses={[props.iconSrc]} resizeMode="contain" style={round} />
      </Rings>
      {!!companyIconSrc && (
        <View
          style={{
            position: 'absolute',
            left: width - 30,
            bottom: 0,
            flexDirection: 'row',
            alignItems: 'flex-end',
          }}
        >
          <View
            style={{
              width: BADGE,
              height: BADGE,
              borderRadius: BADGE / 2,
              padding: companyIconBorderWidth,
              backgroundColor: card[props.companyIconBackgroundColor ?? 'white_white'],
            }}
          >
            <Picture addresses={[companyIconSrc]} resizeMode="contain" style={round} />
          </View>
          {props.isFailed ? (
            <Text variant="value1" weight={800} color="marketDown" ml="1b">
              !
            </Text>
          ) : (
            <View style={{ marginLeft: 4 }}>
              <Icon name="game_green_tick_without_border" sameForLight />
            </View>
          )}
        </View>
      )}
    </View>
  );
}
