import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { childList, propsOf } from '@/design-system/frame/children';
import { type FrameProps, widget } from '@/design-system/frame/widget';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { Pager } from '@/design-system/slides/Pager';
import { space } from '@/design-system/theme/spacing';
import { surfaceStyle } from '@/design-system/theme/surfaceStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import type {
  CardColour,
  PillVariant,
  TabHeaderVariant,
  TextVariant,
  Weight,
} from '@/design-system/theme/vocabulary';
import { TabBar } from './TabBar';
import { TabPanel } from './TabPanel';

export interface TabItemProps extends FrameProps {
  pillLabel?: string;
  pillVariant?: PillVariant;
  textLabel?: string;
  textVariant?: TextVariant;
  textWeight?: Weight;
  /** The tab cannot be opened, but a press still calls `onClick`. */
  disabled?: boolean;
  /** Colour of the line below the selected text. */
  borderColor?: CardColour;
  onClick?: (label?: string) => unknown;
}

/** One tab: its heading as properties, its page as children. The container around it draws both. */
export const TabItem = (_: TabItemProps) => null;

export interface TabProps {
  /** The tab that is open at first, and again when this changes. `onPageSelected` reports which one the user opens. */
  activeIndex?: number;
  variant?: TabHeaderVariant;
  /** Pills share the width. */
  isTabFluid?: boolean;
  backgroundColor?: CardColour;
  isExpanded?: boolean;
  isPaddingTop?: boolean;
  headerTestId?: string;
  /** The first child of each tab stands above the pages, with round lower corners if wanted. */
  hasSubHeader?: boolean;
  isRadius?: boolean;
  /** The pages have no background of their own. */
  isScrollView?: boolean;
  /** While loading, the headings are left out unless this is set. */
  haveShimmerHeader?: boolean;
  onPageSelected?: (event: { nativeEvent: { position: number } }) => unknown;
  /** Follows the finger: how far it is from the page at `position` to the next one, from 0 to 1. */
  onPageScroll?: (event: { nativeEvent: { position: number; offset: number } }) => unknown;
}

/** Tabs over pages that the user can also swipe through. */
export const Tab = widget<TabProps>(
  'Tab',
  { fetched: { activeIndex: 'number', children: 'object' } },
  ({ children, isLoading = false, ...props }) => {
    const { theme } = useTheme();
    const { activeIndex, variant = 'pill_header', backgroundColor = 'transparent', hasSubHeader } = props;
    const [given, setGiven] = useState(activeIndex);
    const [index, setIndex] = useState(activeIndex ?? 0);
    if (activeIndex !== given) {
      setGiven(activeIndex);
      setIndex(activeIndex ?? 0);
    }
    const tabs = childList(children).map((child) => {
      const { children: content, ...heading }: TabItemProps = propsOf(child);
      return { id: String(child.key), heading, content: childList(content) };
    });

    // nobody may swipe to the page of a disabled tab
    const open = tabs.flatMap(({ heading }, i) => (heading.disabled && i !== activeIndex ? [] : i));
    const placeOf = (page: number) => open[page] ?? 0;

    const isPill = variant === 'pill_header';
    const pages = tabs.map(({ id, content }) => {
      const page = hasSubHeader ? content.slice(1) : content;
      return props.isScrollView ? (
        <ScrollView key={id} nestedScrollEnabled showsVerticalScrollIndicator={false}>
          {page}
        </ScrollView>
      ) : (
        <ScreenBody key={id}>{page}</ScreenBody>
      );
    });
    return (
      <View style={{ flex: 1 }}>
        {(!isLoading || props.haveShimmerHeader) && (
          <TabBar
            index={index}
            onSelect={(next) => {
              const { onClick, pillLabel, disabled } = tabs[next]?.heading ?? {};
              if (!disabled) setIndex(next);
              onClick?.(pillLabel);
            }}
            isFluid={props.isTabFluid || !isPill}
            testId={props.headerTestId}
            style={[
              surfaceStyle({ color: isPill ? backgroundColor : 'black01', radius: 'zero' }, theme),
              {
                paddingTop: props.isPaddingTop ? space(17) : 0,
                paddingLeft: props.isExpanded ? space(4) : 0,
                paddingBottom: isPill ? space(3) : 0,
              },
            ]}
            contentStyle={isPill && { gap: space(2) }}
            tabs={tabs.map(({ id, heading: tab }, i) => ({
              key: id,
              disabled: tab.disabled,
              name: tab.pillLabel ?? tab.textLabel ?? '',
              label: isPill ? (
                <Pills
                  theme={tab.theme}
                  label={tab.pillLabel}
                  variant={tab.pillVariant}
                  isActive={i === index}
                  isFluid={props.isTabFluid}
                  isLoading={tab.isLoading}
                />
              ) : (
                <TextHeading {...tab} isActive={i === index} />
              ),
            }))}
          />
        )}
        {hasSubHeader && (
          <View
            style={[
              { paddingVertical: space(4) },
              surfaceStyle(
                { color: backgroundColor, radius: props.isRadius ? '16b' : 'zero', hasTopRadius: false },
                theme,
              ),
            ]}
          >
            {tabs[index]?.content[0]}
          </View>
        )}
        {isLoading ? (
          pages
        ) : (
          <Pager
            index={Math.max(0, open.indexOf(index))}
            onIndex={(page) => {
              const position = placeOf(page);
              setIndex(position);
              props.onPageSelected?.({ nativeEvent: { position } });
            }}
            onScroll={(place) => {
              const page = Math.floor(place);
              props.onPageScroll?.({ nativeEvent: { position: placeOf(page), offset: place - page } });
            }}
            style={{ flex: 1 }}
          >
            {open.map((i) => (
              <TabPanel key={tabs[i]!.id} isOpen={i === index} style={{ flex: 1 }}>
                {pages[i]}
              </TabPanel>
            ))}
          </Pager>
        )}
      </View>
    );
  },
);

const TextHeading = widget<TabItemProps & { isActive: boolean }>(
  'TabItem',
  {},
  ({ isActive, disabled, ...tab }) => {
    const { card } = useTheme();
    return (
      <View
        style={{
          alignSelf: 'center',
          paddingVertical: space(2),
          borderBottomWidth: 2,
          borderColor: isActive && !disabled ? card[tab.borderColor ?? 'white'] : 'transparent',
        }}
      >
        <Text
          variant={tab.textVariant}
          weight={tab.textWeight ?? 700}
          color={isActive && !disabled ? 'white' : 'grey01_black04'}
          opac={disabled ? 0.5 : undefined}
          isLoading={tab.isLoading}
        >
          {tab.textLabel}
        </Text>
      </View>
    );
  },
);
