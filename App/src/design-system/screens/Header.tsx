import { View, type ViewStyle } from 'react-native';
import { own } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { Gradient } from '@/design-system/basics/Gradient';
import { childList } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { type Paddings, space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type {
  CardColour,
  Gradient as GradientName,
  HeaderMargin,
  Radius,
} from '@/design-system/theme/vocabulary';

export interface HeaderProps extends Paddings {
  /** Anything but 0 gives the free width to the first child. Otherwise the children are spread over the row. */
  flexGrow?: number;
  /** Space in front of the last child. It only applies together with `flexGrow`. */
  margin?: HeaderMargin;
  /** Keeps the room of an icon free at the end. */
  isRightEmpty?: boolean;
  isBackground?: boolean;
  greyBackground?: boolean;
  /** Wins over `isBackground` and `greyBackground`. */
  headerBackgroundColor?: CardColour;
  /** Rounds the lower corners. */
  isRadius?: boolean;
  borderRadius?: Radius;
  /** Reaches over the side padding of the page. */
  isExpanded?: boolean;
  gradientColor?: GradientName;
  gradientLocations?: readonly number[];
  zIndex?: number;
}

/** The paddings by name, in spacing units. */
const steps = { xxxl: 8, xxl: 7, xl: 6, lg: 5, md: 4, sm: 3, xs: 2, xxs: 1 };

const shadows = { dark: '0 1px 5px #0000000D', light: '0 1px 8px #0000001C' };

/** The bar at the top of a page. */
export const Header = widget<HeaderProps>(
  'Header',
  { required: ['children'] },
  ({ children, flexGrow, isBackground, isRadius, gradientColor = 'transparent', ...props }) => {
    const { gradient, theme } = useTheme();
    const { p, px = 'sm', py, pt = 'xl', pb = 'xl', pl, pr } = props;
    const fill = props.greyBackground ? 'grey04' : theme === 'light' ? 'black1' : 'black01';
    const list = childList(children);
    const place = (i: number): ViewStyle => ({
      flexDirection: 'row',
      alignItems: 'center',
      ...(flexGrow && i === 0 ? { flexGrow: 1, flexShrink: 1 } : undefined),
      marginLeft: flexGrow && i === list.length - 1 ? space(own(steps, props.margin) ?? 0) : 0,
    });
    return (
      <View style={{ zIndex: props.zIndex, marginHorizontal: props.isExpanded ? -space(4) : 0 }}>
        <Gradient
          colours={gradient[gradientColor]}
          locations={props.gradientLocations ?? (theme === 'light' ? [0.4, 1, 1, 1] : [0.1, 0.8, 1, 1])}
        />
        <Card
          {...{ p, px, py, pt, pb, pl, pr }}
          color={props.headerBackgroundColor ?? (isBackground ? fill : 'transparent')}
          radius={props.borderRadius ?? (isRadius ? 'xl' : 'zero')}
          hasTopRadius={false}
          flexDirection="row"
          alignItems="center"
          justifyContent={flexGrow ? 'flex-start' : 'space-between'}
          style={isBackground && isRadius && { boxShadow: shadows[theme] }}
        >
          {list.map((child, i) => (
            <View key={child.key} style={place(i)}>
              {child}
            </View>
          ))}
          {props.isRightEmpty && <View style={{ width: space(5), height: space(5) }} />}
        </Card>
      </View>
    );
  },
);
