import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native';
import { own } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Touchable } from '@/design-system/basics/Touchable';
import { PressableView } from '@/design-system/frame/PressableView';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, IconName, ProfileRowState, Radius, Size } from '@/design-system/theme/vocabulary';
import { ProfileRowControl, type ProfileRowControlProps } from './ProfileRowControl';
import { ProfileRowHeading, type ProfileRowHeadingProps } from './ProfileRowHeading';

export interface ProfileListCardProps extends ProfileRowHeadingProps, ProfileRowControlProps {
  iconRight?: IconName;
  iconRightSize?: Size;
  rightIconSameForLight?: boolean;
  iconAccessLabel?: string;
  /** The vertical place of the control beside two lines of text. */
  rightIconAlign?: ViewStyle['alignSelf'];
  /** A strip along the left edge tells the state of a step. */
  borderLeftColor?: ProfileRowState;
  /** Draws the row as a line of a list instead of a tile. */
  isBorderBottom?: boolean;
  borderBottomColor?: CardColour;
  backgroundColor?: CardColour;
  /** Colour of the card around the row and its children. */
  bgCardColor?: CardColour;
  bgRadius?: Radius;
  isHorizontalPadding?: boolean;
  isDisabled?: boolean;
  loadingIndicatorColor?: string;
  hitSlop?: number;
  /** The children stand below the subtitle instead of below the row. */
  isNestedChildren?: boolean;
  onClick?: (event?: unknown) => unknown;
}

const strips = { active: 'brand02.01', inactive: 'brand04.03', completed: 'brand04.07' } as const;

/** A row in a list or in the settings: logo and texts at the left, a control or an icon at the right. */
export const ProfileListCard = widget<ProfileListCardProps>(
  'ProfileListCard',
  { fetched: { title: 'text' } },
  ({ children, onClick, isDisabled, isLoading, isBorderBottom, isNestedChildren, ...row }) => {
    const { theme, tokens } = useTheme();
    const isCompact = !!row.coinIcon || !row.subTitle;
    const isInset = row.isHorizontalPadding !== false;
    const strip = own(strips, isDisabled ? 'inactive' : row.borderLeftColor);
    // a control with a press of its own must not lie inside the row, because the row is a button
    const isApart = !!(row.onSwitchClick && row.isHaveSwitch) || !!row.onRadioSelect || !!row.onPillClick;
    const control = <ProfileRowControl {...row} />;
    const press = { isDisabled: isDisabled || isLoading, applyScalingFeedback: false };
    const role = isApart ? 'button' : row.isHaveSwitch ? 'switch' : row.radio ? 'radio' : 'button';
    const isOn = role === 'switch' ? row.isSwitchActive : row.isRadioSelected;
    const place: ViewStyle = {
      flexGrow: 1,
      flexShrink: 1,
      // on small phones, the texts alone would make the row too low for a finger
      minHeight: onClick || isApart ? 44 : undefined,
      flexDirection: 'row',
      alignItems: isCompact ? 'center' : 'flex-start',
      gap: space(3),
      paddingVertical: space(isCompact ? 3 : 4),
      paddingLeft: isInset ? space(4) : 0,
      paddingRight: isInset || isApart ? space(4) : 0,
    };
    const content = (
      <>
        <ProfileRowHeading {...row}>{isNestedChildren && children}</ProfileRowHeading>
        {!!row.iconRight && (
          <View
            // a row that can be pressed is read as a whole
            accessible={!!row.iconAccessLabel && !onClick}
            role={row.iconAccessLabel ? 'img' : undefined}
            accessibilityLabel={row.iconAccessLabel}
            style={{ alignSelf: 'center' }}
          >
            {isLoading ? (
              <ActivityIndicator size={22} color={row.loadingIndicatorColor} />
            ) : (
              <Icon
                name={row.iconRight}
                size={row.iconRightSize ?? 'xxs'}
                sameForLight={row.rightIconSameForLight}
              />
            )}
          </View>
        )}
        {!isApart && control}
      </>
    );
    const rule = theme === 'light' ? 'black02' : (row.borderBottomColor ?? 'black01');
    return (
      <Card color={row.bgCardColor ?? 'transparent'} radius={row.bgRadius ?? 'lg'}>
        <Card
          color={row.backgroundColor ?? 'black01'}
          radius={isBorderBottom ? 'zero' : 'md'}
          borderBottomColor={isBorderBottom ? rule : undefined}
          borderBottomWidth={1}
          opacity={isDisabled ? 0.5 : 1}
          flexDirection="row"
          isOverflowHidden
          testId={row.testId}
        >
          {onClick ? (
            <PressableView
              {...press}
              onClick={onClick}
              role={role}
              aria-checked={role === 'button' ? undefined : isOn === true}
              hitSlop={row.hitSlop}
              style={place}
            >
              {content}
            </PressableView>
          ) : (
            <View style={place}>{content}</View>
          )}
          {isApart && (
            <View
              style={{
                alignSelf: isCompact ? 'center' : (row.rightIconAlign ?? 'flex-start'),
                paddingVertical: space(isCompact ? 0 : 4),
                paddingRight: isInset ? space(4) : 0,
              }}
            >
              {control}
            </View>
          )}
          {!!row.borderLeftColor && !isBorderBottom && (
            <View style={[styles.strip, { backgroundColor: strip && tokens[strip] }]} />
          )}
        </Card>
        {!!children && !isNestedChildren && (
          <Touchable {...press} onClick={onClick}>
            {children}
          </Touchable>
        )}
      </Card>
    );
  },
);

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, bottom: 0, left: 0, width: space(2) },
});
