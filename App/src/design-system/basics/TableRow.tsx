import { Children } from 'react';
import { View, type ViewStyle } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { layoutStyle } from '@/design-system/theme/layoutStyle';
import { columnWidth, paddingStyle } from '@/design-system/theme/spacing';
import type { CardColour, PaddingKey } from '@/design-system/theme/vocabulary';
import type { BoxProps } from './Box';
import { Hr } from './Hr';

export interface TableRowProps {
  /** A width for each cell. Without them all cells are equally wide. */
  cellWidths?: readonly BoxProps['width'][];
  /** Further layout properties, one record for each cell. */
  cellProps?: readonly BoxProps[];
  alignItems?: ViewStyle['alignItems'];
  /** "wrap" moves the last cells below when there is no room beside the others. */
  flexWrap?: ViewStyle['flexWrap'];
  pt?: PaddingKey;
  pb?: PaddingKey;
  hasPaddingBottom?: boolean;
  hasHorizontalPadding?: boolean;
  /** The row's place in its table. */
  index?: number;
  /** The table has a background colour, and so already has padding above its first row. */
  hasBackgroundColor?: boolean;
  hasBorder?: boolean;
  borderColor?: CardColour;
}

/** A line of cells, with a rule below. */
export const TableRow = widget<TableRowProps>(
  'TableRow',
  { required: ['children'] },
  ({ children, cellWidths, cellProps, hasBorder = true, borderColor = 'black02', ...props }) => {
    const { hasPaddingBottom = true, hasHorizontalPadding = true, alignItems = 'center' } = props;
    const isUnderEdge = props.index === 0 && props.hasBackgroundColor;
    const count = Children.count(children);
    return (
      <>
        <View
          role="row"
          style={{
            flexDirection: 'row',
            justifyContent: 'space-between',
            alignItems,
            flexWrap: props.flexWrap,
            ...paddingStyle({
              px: hasHorizontalPadding ? '4b' : '0b',
              pt: props.pt ?? (isUnderEdge ? '0b' : '3b'),
              pb: hasPaddingBottom ? (props.pb ?? '3b') : '0b',
            }),
          }}
        >
          {Children.map(children, (child, i) => (
            <View
              role="cell"
              style={[
                layoutStyle(
                  {
                    width: cellWidths?.[i] ?? columnWidth(count),
                    pr: i < count - 1 ? '3b' : '0b',
                    ...cellProps?.[i],
                  },
                  'box',
                ),
                cellProps?.[i]?.style,
              ]}
            >
              {child}
            </View>
          ))}
        </View>
        {hasBorder && <Hr color={borderColor} />}
      </>
    );
  },
);
