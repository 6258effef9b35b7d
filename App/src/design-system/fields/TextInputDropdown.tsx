/*
 * Adds a pressable card with a text and an icon to the end of a `HeadedInput`. The props are split
 * by destination: the placement goes to `Controls`, the two groups of overrides to the card and
 * its text, and the rest to the input.
 */
import { Card, type CardProps } from '@/design-system/basics/Card';
import { IconWithText, type IconWithTextProps } from '@/design-system/basics/IconWithText';
import { widget } from '@/design-system/frame/widget';
import { Controls, type Place } from './Controls';
import { HeadedInput, type HeadedInputProps } from './HeadedInput';

export interface TextInputDropdownProps extends HeadedInputProps, Place {
  dropDownText?: string;
  /**
   * Called without arguments, so the press event does not reach it. If it is missing, the card
   * gets undefined instead of a handler that does nothing.
   */
  onDropdownClick?: () => unknown;
  dropdownWrapperProps?: CardProps;
  dropdownTextProps?: IconWithTextProps;
}

/** A field for a number, with a link at its end that leads to further choices. */
export const TextInputDropdown = widget<TextInputDropdownProps>(
  'TextInputDropdown',
  {},
  ({ dropDownText = 'Others', onDropdownClick, top, right, bottom, left, ...props }) => {
    // Taken out so that they do not reach the input. Both are spread after the defaults, so a key
    // in them replaces the one set here, even `onClick` or `text`.
    const { dropdownWrapperProps, dropdownTextProps, ...input } = props;
    return (
      <HeadedInput
        mx="4b"
        {...input}
        after={
          <Controls side="right" {...{ top, right, bottom, left }}>
            <Card
              role="button"
              onClick={onDropdownClick && (() => onDropdownClick())}
              flexDirection="row"
              alignItems="center"
              borderLeftColor="blue05"
              borderLeftWidth={1}
              radius="zero"
              px="xxs"
              py="xxs"
              {...dropdownWrapperProps}
            >
              <IconWithText
                iconPosition="right"
                text={`${dropDownText} `}
                icon="info_grey"
                textColor="action"
                {...dropdownTextProps}
              />
            </Card>
          </Controls>
        }
      />
    );
  },
);
