/*
 * Draws a link by passing its text and look to IconWithText, which lays out the icon and the
 * words. Look props that are left out fall back to link defaults, such as weight 700 and the
 * colour blue01. Children go through String(), so they must be plain text: an element would come
 * out as "[object Object]".
 */
import { widget } from '@/design-system/frame/widget';
import type {
  IconName,
  IconPosition,
  Size,
  TextColour,
  TextVariant,
  Weight,
} from '@/design-system/theme/vocabulary';
import { IconWithText } from './IconWithText';

export interface LinkWithIconProps {
  icon?: IconName;
  iconSrc?: string;
  iconSize?: Size;
  /**
   * Also decides the alignment: right packs the content at the end of the row, anything else at
   * the start.
   */
  iconPosition?: IconPosition;
  variant?: TextVariant;
  weight?: Weight;
  color?: TextColour;
  /**
   * Only with a handler does the wrapper get the role of a button.
   */
  onClick?: () => unknown;
}

/** A link with an icon before or after it. */
export const LinkWithIcon = widget<LinkWithIconProps>(
  'LinkWithIcon',
  { required: ['children'] },
  ({ children, iconSize = 'xxs', iconPosition = 'right', ...props }) => (
    <IconWithText
      text={String(children)}
      textVariant={props.variant ?? 'link'}
      textWeight={props.weight ?? 700}
      textColor={props.color ?? 'blue01'}
      icon={props.icon}
      iconSrc={props.iconSrc}
      iconSize={iconSize}
      iconPosition={iconPosition}
      spacingBetween="1b"
      alignItems="center"
      justifyContent={iconPosition === 'right' ? 'flex-end' : 'flex-start'}
      onClick={props.onClick}
      wrapperProps={props.onClick && { role: 'button' }}
    />
  ),
);
