/*
 * Places up to 18 coins in four slanted rows and lets the user turn each one on or off. The choice
 * is kept as places in `iconsData`, next to the names of the list it was made in. Each render
 * derives `chosen` from that state, and an effect reports it to `selectedCoins`: an empty list at
 * first, then each change. `Bubble` keeps no state of its own: it draws `isChosen` and hands
 * presses back to `turn`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { Card } from '@/design-system/basics/Card';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { Choice } from '@/design-system/fields/Choice';
import { inOrder } from '@/design-system/frame/inOrder';
import { widget } from '@/design-system/frame/widget';
import { iconSizes } from '@/design-system/theme/sizes';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { Size } from '@/design-system/theme/vocabulary';

export interface FollowAssetProps {
  title: string;
  subTitle?: string;
  /** Only the first 18 are shown. */
  iconsData: readonly { name: string; icon: string }[];
  /** Gets the places of the chosen coins in `iconsData`, in the order in which they were chosen. */
  selectedCoins: (places: readonly number[]) => unknown;
}

/** The bubbles of each row, and the spacing around them. */
const rows: readonly { sizes: readonly Size[]; x: number; y: number }[] = [
  { sizes: ['xl', 'xl', 'xxl', 'xl'], x: 2, y: 0 },
  { sizes: ['xl', 'xl', 'xxl', 'xl', 'xxxl'], x: 1, y: 2 },
  { sizes: ['xxl', 'xxxl', 'xxl', 'xxl', 'xxl'], x: 1, y: 2 },
  { sizes: ['xxxl', 'xxl', 'xxl', 'xl'], x: 2, y: 0 },
];
/**
 * A row is turned by 5 degrees and each bubble in it by −5, so the row slopes while the coins stay
 * upright.
 */
const slant = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] });
/**
 * One shared array, so that an empty choice keeps its identity between renders and the effect does
 * not run again.
 */
const none: readonly number[] = [];

/** Lets the user choose coins to follow, which lie in a loose heap. */
export const FollowAsset = widget<FollowAssetProps>(
  'FollowAsset',
  { required: ['title', 'iconsData', 'selectedCoins'] },
  ({ title, subTitle, iconsData, selectedCoins }) => {
    // A string compares by value, so a new array with the same names in the same order keeps the
    // choice.
    const names = iconsData.map(({ name }) => name).join();
    const [choice, setChoice] = useState({ names, places: none });
    // places that were chosen in another list mean nothing in this one
    const chosen = choice.names === names ? choice.places : none;
    // Reads the newest handler and choice when called, so a new `selectedCoins` function from the
    // parent does not cause a report.
    const tell = useEffectEvent(() => void selectedCoins(chosen));
    // biome-ignore lint/correctness/useExhaustiveDependencies: each choice is reported once
    useEffect(() => tell(), [chosen]);
    // Builds a new array, as the effect reacts to identity. Pressing 2 in [2, 7] gives [7], and
    // pressing it again gives [7, 2].
    const turn = (place: number) =>
      setChoice({
        names,
        places: chosen.includes(place) ? chosen.filter((each) => each !== place) : [...chosen, place],
      });

    // Counts the coins given to earlier rows, which makes the rows start at 0, 4, 9 and 14.
    let before = 0;
    return (
      <View style={{ flexGrow: 1, paddingTop: space(6) }}>
        <Text variant="header3">{title}</Text>
        {!!subTitle && (
          <Text variant="value4" color="grey01_black04" mt="2b" mb="3b">
            {subTitle}
          </Text>
        )}
        <View
          style={{
            flexGrow: 1,
            alignItems: 'center',
            justifyContent: 'center',
            // the widest row needs the whole screen
            marginHorizontal: -space(4),
            paddingVertical: space(5),
            overflow: 'hidden',
          }}
        >
          {rows.map(({ sizes, x, y }) => {
            // Press handlers run after the loop, when `before` is already 18, so each row keeps
            // its own start.
            const first = before;
            before += sizes.length;
            // With six coins the second row gets two and the later rows none.
            return (
              <View key={first} style={[{ flexDirection: 'row', alignItems: 'flex-end' }, slant(5)]}>
                {inOrder(iconsData.slice(first, before), (coin, i) => (
                  <View style={[{ marginHorizontal: space(x), marginVertical: space(y) }, slant(-5)]}>
                    <Bubble
                      {...coin}
                      size={sizes[i] ?? 'xl'}
                      isChosen={chosen.includes(first + i)}
                      onClick={() => turn(first + i)}
                    />
                  </View>
                ))}
              </View>
            );
          })}
        </View>
      </View>
    );
  },
);

interface BubbleProps {
  name: string;
  icon: string;
  size: Size;
  isChosen: boolean;
  onClick: () => void;
}

/**
 * Width of the ring, and the padding added on each side of a chosen bubble, which makes it 6
 * wider.
 */
const RING = 3;
/**
 * The 2.5 lies above 1, so the padding overshoots its end value and then settles.
 */
const springy = cubicBezier(0.3, 2.5, 0.6, 1);

/** A coin to choose. It gets larger when it is chosen. */
function Bubble({ name, icon, size, isChosen, onClick }: BubbleProps) {
  const { card, tokens } = useTheme();
  const brand = tokens['brand03.01'];
  // The overlay has the icon's size, and half of that as its radius makes a circle. The tick sits
  // at the upper right: a side of 64 would put it 0.75 × 64 − 6 = 42 from the left and the bottom.
  const side = iconSizes[size];
  return (
    <Animated.View
      style={{
        padding: isChosen ? RING : 0,
        transitionProperty: 'padding',
        transitionDuration: 300,
        transitionTimingFunction: springy,
      }}
    >
      <Choice role="checkbox" isSelected={isChosen} accessibilityLabel={name} onClick={onClick}>
        <CoinIcon src={icon} alt={name} size={size} />
        <View
          style={{
            position: 'absolute',
            width: side,
            height: side,
            justifyContent: 'flex-end',
            alignItems: 'center',
            paddingBottom: space(1),
            borderRadius: side / 2,
            borderWidth: RING,
            borderColor: isChosen ? brand : 'transparent',
          }}
        >
          <Card color="black19" colorOpacity="B3" radius="sm" px="xxs" theme="dark">
            <Text variant="tag" weight={700} textAlign="center" numberOfLines={1}>
              {name}
            </Text>
          </Card>
        </View>
        {isChosen && (
          <View
            style={{
              position: 'absolute',
              left: 0.75 * side - 6,
              bottom: 0.75 * side - 6,
              width: space(6),
              height: space(6),
              borderRadius: space(3),
              alignItems: 'center',
              justifyContent: 'center',
              backgroundColor: brand,
            }}
          >
            <Icon name="tick_white" size="xxs" tint={card.black19} />
          </View>
        )}
      </Choice>
    </Animated.View>
  );
}
