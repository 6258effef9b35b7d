/*
 * Draws a scrolling page whose header leaves the screen except for its lowest 80 pixels. The
 * scroll handler and the layout callback write two shared values, and three animated styles read
 * them: one moves the header down, the other two fade the large title out and the small one in.
 * The component need not render again while the page scrolls. The content passed in follows below
 * the header in the same scroll view.
 */
import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { calculatedENV } from '@/core/config/settings';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { Image, type ImageProps } from '@/design-system/basics/Image';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { StackedIcons, type StackedIconsProps } from '@/design-system/financial/StackedIcons';
import { type ThemeName, widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import { Header } from './Header';
import { ScrolledContext } from './scrolled';

export interface CurationsHeaderProps extends Pick<StackedIconsProps, 'iconsData'> {
  /** The text beside the back arrow. */
  heading?: string;
  /** The title. It is large at first, and small in the part of the header that stays visible. */
  title?: string;
  description?: string;
  noteText?: string;
  onBackClick?: () => unknown;
  wrapperProps?: CardProps;
  imageProps?: Partial<ImageProps>;
  /**
   * Spread after the defaults of the back arrow, so an onClick in here takes the place of
   * onBackClick.
   */
  iconProps?: IconProps;
  headingProps?: TextProps;
  /**
   * Goes to both the large and the small title, after their defaults. A numberOfLines or renderAs
   * given here therefore overrides what sets the two apart.
   */
  titleProps?: TextProps;
  descriptionProps?: TextProps;
  noteTextProps?: TextProps;
  childrenWrapperStyle?: StyleProp<ViewStyle>;
}

/** Pixels of the header that stay at the upper edge when the page scrolls. */
const PINNED = 80;
/** Between these two scroll positions, the small title replaces the large one. */
const CHANGE = [100, 200];

/** How far the header must move down to keep its lower end in sight. */
export function pinnedBy(scrolled: number, height: number): number {
  'worklet';
  // Until the layout is known the height is 0, and the formula would give 80 at the very top,
  // pushing the header down. Once known, a header of 300 may scroll by 220 before it has to move;
  // at 400 it is moved by 180. The maximum keeps it from moving up before that point.
  return height ? Math.max(0, scrolled - (height - PINNED)) : 0;
}

/**
 * The radius is 8 only for the light theme on Android; every other combination gets 5.
 */
const shadow = (theme: ThemeName): ViewStyle => ({
  shadowColor: theme === 'dark' ? '#000' : '#0000006f',
  shadowOpacity: theme === 'dark' ? 0.05 : 0.25,
  shadowRadius: theme === 'dark' || Platform.OS !== 'android' ? 5 : 8,
  shadowOffset: { width: 0, height: 2 },
  elevation: 10,
});

/** A page about a selection of assets. The title in its header stays visible while the page scrolls. */
export const CurationsHeader = widget<CurationsHeaderProps>(
  'CurationsHeader',
  { fetched: { children: 'object', heading: 'text', title: 'text' } },
  ({ children, heading = '', title = '', iconsData, ...props }) => {
    // Needed for the shadow alone, as the card keeps its light colour in both themes.
    const { theme } = useTheme();
    const scrolled = useSharedValue(0);
    // Stays 0 until the header has been laid out. The move is a transform, which does not alter
    // the layout height, so pinning the header does not trigger a new measurement.
    const height = useSharedValue(0);
    const follow = useAnimatedScrollHandler(({ contentOffset }) => {
      scrolled.set(contentOffset.y);
    });
    const pinned = useAnimatedStyle(() => ({
      transform: [{ translateY: pinnedBy(scrolled.get(), height.get()) }],
    }));
    // Opacity runs from 1 at 100 to 0 at 200, so at 150 both titles are half visible. Without the
    // clamp it would go on past these ends, to -1 at 300.
    const large = useAnimatedStyle(() => ({
      opacity: interpolate(scrolled.get(), CHANGE, [1, 0], Extrapolation.CLAMP),
    }));
    const small = useAnimatedStyle(() => ({
      opacity: interpolate(scrolled.get(), CHANGE, [0, 1], Extrapolation.CLAMP),
    }));
    // The title is drawn twice. The large one is the heading of the page and may wrap; the
    // repeated one is cut to one line so that it fits the pinned strip, and its wrapper hides it
    // from screen readers, which would otherwise read the title again.
    const titleText = (isRepeated: boolean): ReactNode => (
      <Text
        variant="title1"
        weight={800}
        color="black01"
        renderAs={isRepeated ? undefined : 'h1'}
        numberOfLines={isRepeated ? 1 : undefined}
        {...props.titleProps}
      >
        {title}
      </Text>
    );
    // The header is an ordinary child of the scroll view and would scroll away with it; the
    // transform moves it back by the surplus. Bouncing is off, and a negative offset would give a
    // move of 0 in any case.
    return (
      <Animated.ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
      >
        <Animated.View
          onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
          style={[styles.header, shadow(theme), pinned]}
        >
          <Card
            color="white_light_blue"
            radius="xl"
            hasTopRadius={false}
            isOverflowHidden
            pb="xl"
            {...props.wrapperProps}
          >
            <View style={styles.picture}>
              <Image
                src={`${calculatedENV('ASSET_URL')}/assets/curation_header_background.png`}
                resizeMode="contain"
                height="100%"
                aspectRatio={0.41515151515}
                {...props.imageProps}
              />
            </View>
            {/* the header has a light background in both themes */}
            <Header theme="dark" pb="zero" isRightEmpty>
              <Icon
                name="left_arrow_black"
                accessibilityLabel="Back"
                isPadding
                onClick={props.onBackClick}
                {...props.iconProps}
              />
              <Text variant="header3" weight={800} color="black01" {...props.headingProps}>
                {heading}
              </Text>
            </Header>
            <Animated.View style={[styles.large, large]}>
              {titleText(false)}
              <Text variant="value4" color="black03" mt="3b" mb="2b" {...props.descriptionProps}>
                {props.description ?? ''}
              </Text>
              <Text variant="tag" weight={700} color="black03" mb="3b" {...props.noteTextProps}>
                {props.noteText ?? ''}
              </Text>
              {iconsData && <StackedIcons iconsData={iconsData} />}
            </Animated.View>
            <Animated.View aria-hidden style={[styles.small, small]}>
              {titleText(true)}
            </Animated.View>
          </Card>
        </Animated.View>
        <View style={props.childrenWrapperStyle}>
          <ScrolledContext value>{children}</ScrolledContext>
        </View>
      </Animated.ScrollView>
    );
  },
);

/**
 * The header needs its zIndex because the content comes after it and would otherwise be drawn over
 * the pinned part. The small title lies over the card even while it is invisible, so it must not
 * catch presses. Its place at the bottom puts it in the 80 pixels that stay in sight.
 */
const styles = StyleSheet.create({
  header: { zIndex: 99, borderRadius: 32 },
  picture: { position: 'absolute', top: 0, bottom: 0, right: -5 },
  large: { marginTop: 32, paddingHorizontal: 16 },
  small: { position: 'absolute', bottom: 32, left: 16, right: 16, pointerEvents: 'none' },
});
