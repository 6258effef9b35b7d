/*
 * Lays out title and subtitle at the start of a row and a pill at its end. It keeps no state: the
 * label, the loading flag and the press handler go straight to `Pills`.
 */
import { View } from 'react-native';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';

export interface ListHeadingProps {
  title?: string;
  /** The subtitle. It is only shown together with a title or a pill. */
  subTitle?: string;
  /** A pill at the end of the row. */
  pillLabel?: string;
  onCTAClick?: (label: string) => unknown;
  pillsLabelAccessLabel?: string;
  /**
   * Brings up the pill even without a label, so the row is already there while its content loads.
   */
  isLoading?: boolean;
}

/** The heading above a list. */
export function ListHeading({ title, subTitle, pillLabel, isLoading, ...props }: ListHeadingProps) {
  // Leaves before the row is drawn, so that an empty heading does not add its margin of 8 above
  // the list. A subtitle alone is not enough to pass.
  if (!title && !pillLabel && !isLoading) return null;
  return (
    <View
      style={{
        flexDirection: 'row',
        justifyContent: 'space-between',
        alignItems: 'center',
        gap: space(2),
        marginBottom: 8,
      }}
    >
      <View style={{ flexShrink: 1 }}>
        {!!title && (
          <Text variant="title1" weight={700} renderAs="h2">
            {title}
          </Text>
        )}
        {!!subTitle && (
          <Text variant="label2" color="grey01_black04">
            {subTitle}
          </Text>
        )}
      </View>
      {(!!pillLabel || isLoading) && (
        <Pills
          label={pillLabel}
          size="sm"
          borderRadius="xxl"
          variant="quaternary"
          isLoading={isLoading}
          onClick={props.onCTAClick}
          textAccessLabel={props.pillsLabelAccessLabel}
        />
      )}
    </View>
  );
}
