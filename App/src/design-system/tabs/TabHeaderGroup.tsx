import { entryAt } from '@/core/entries';
import { useTracked } from '@/core/react/tracked';
import { isRecord, isSameWord, own } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { CardColour, IconName, PaddingKey, TextColour } from '@/design-system/theme/vocabulary';
import { TabBar } from './TabBar';

interface TabIcon extends IconProps {
  selectedTabIcon?: IconName;
  selectedTabIconSrc?: string;
  unSelectedTabIcon?: IconName;
  unSelectedTabIconSrc?: string;
}

export interface TabHeaderGroupProps {
  tabs?: readonly string[];
  selectedTab?: string;
  /** The entry of the component state that names the selected tab; it wins over `selectedTab`. */
  attributesFromRedux?: { selectedTab?: string };
  /** Gets the name of the tab that was pressed. Its action changes the entry. */
  onClick?: (name: string) => unknown;
  tabsHaveFullWidth?: boolean;
  hasTopRadius?: boolean;
  horizontalPadding?: PaddingKey;
  containerColor?: CardColour;
  selectedTabColor?: CardColour;
  unSelectedTabColor?: CardColour;
  selectedTabTextColor?: TextColour;
  unSelectedTabTextColor?: TextColour;
  /** The icons, by the names of the tabs. */
  iconProps?: Readonly<Record<string, TabIcon>>;
}

const isNamed = (value: unknown) =>
  (typeof value === 'string' || Array.isArray(value) || isRecord(value)) && Object.keys(value).length > 0;

/** The headings of tabs. An entry in the store decides which one is selected. */
export const TabHeaderGroup = widget<TabHeaderGroupProps>(
  'TabHeaderGroup',
  {},
  ({ tabs = [], attributesFromRedux, onClick, ...props }) => {
    const held = useTracked((get) => entryAt(get, attributesFromRedux?.selectedTab));
    const chosen = isNamed(held) ? held : props.selectedTab;
    const isFluid = props.tabsHaveFullWidth ?? true;
    return (
      <Card color={props.containerColor ?? 'grey04'} hasTopRadius={props.hasTopRadius} isOverflowHidden>
        <TabBar
          index={tabs.findIndex((name) => isSameWord(name, chosen))}
          onSelect={(index) => onClick?.(tabs[index]!)}
          isFluid={isFluid}
          tabs={tabs.map((name, i) => {
            const isSelected = isSameWord(name, chosen);
            const icon = own(props.iconProps ?? {}, name);
            return {
              key: `${i} ${name}`,
              name: String(name),
              label: (
                <Card
                  color={
                    isSelected ? (props.selectedTabColor ?? 'black1') : (props.unSelectedTabColor ?? 'grey04')
                  }
                  hasBottomRadius={false}
                  flexDirection="row"
                  alignItems="center"
                  justifyContent="center"
                  gap={4}
                  pt="xsm"
                  pb="xs"
                  pl={props.horizontalPadding}
                  pr={props.horizontalPadding}
                >
                  {icon && (
                    <Icon
                      name={isSelected ? icon.selectedTabIcon : icon.unSelectedTabIcon}
                      src={isSelected ? icon.selectedTabIconSrc : icon.unSelectedTabIconSrc}
                      {...icon}
                    />
                  )}
                  <Text
                    variant="body"
                    weight={800}
                    textAlign="center"
                    color={
                      isSelected
                        ? (props.selectedTabTextColor ?? (props.selectedTabColor ? 'black01' : 'white'))
                        : (props.unSelectedTabTextColor ?? 'grey01_black04')
                    }
                  >
                    {name}
                  </Text>
                </Card>
              ),
            };
          })}
        />
      </Card>
    );
  },
);
