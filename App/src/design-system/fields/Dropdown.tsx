import { useState } from 'react';
import { isSame } from '@/core/records';
import { Dot } from '@/design-system/basics/Dot';
import { Pills } from '@/design-system/basics/Pills';
import { childList, withProps } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { CardColour, IconName, TextColour } from '@/design-system/theme/vocabulary';
import { DropdownField } from './DropdownField';
import { DropdownSheet } from './DropdownSheet';
import { useChoice } from './useChoice';

export interface DropdownProps {
  /** Stands in the field or pill as long as nothing is chosen. */
  label: string;
  options: readonly { value: string; label: string }[];
  /** Heading of the sheet. */
  optionsTitle?: string;
  /** The choice, which the owner keeps: a value, or a list of them. */
  selected?: string | readonly string[];
  /** Shown in the field instead of the value. */
  selectedLabel?: string;
  /** Marked as long as nothing is chosen. */
  defaultSelected?: string;
  isMultiSelect?: boolean;
  /** For several choices: the option that excludes all others, such as "All". */
  resetOption?: string;
  isPill?: boolean;
  /** Icon of the pill. */
  icon?: IconName;
  /** Icon of the field. */
  iconName?: IconName;
  isDisabled?: boolean;
  hideClearCTA?: boolean;
  isClearDisabled?: boolean;
  backgroundColor?: CardColour;
  borderColor?: CardColour;
  labelColor?: TextColour;
  selectedLabelColor?: TextColour;
  /** A press on any child reports the choices and closes the sheet. */
  overRideChildrenOnclick?: boolean;
  onSelect?(selected: string | readonly string[], label?: string): unknown;
  onClear?: () => unknown;
  /** The pill has opened the sheet, or the sheet has closed. */
  onPillClick?: (isOpen: boolean) => unknown;
}

/** The choices after a press on one of them. */
export function toggled(chosen: readonly string[], value: string, reset?: string): readonly string[] {
  const left = chosen.filter((other) => !isSame(other, value));
  if (left.length < chosen.length) return left;
  return isSame(value, reset) ? [value] : [...chosen.filter((other) => !isSame(other, reset)), value];
}

/** A field or a pill that opens a sheet of options. */
export const Dropdown = widget<DropdownProps>(
  'Dropdown',
  {
    required: ['label', 'options'],
    fetched: { label: 'text', options: 'object' },
    kinds: { selected: 'text', defaultSelected: 'text' },
  },
  ({ children, ...props }) => {
    const { label, selected, isMultiSelect = false, isDisabled = false } = props;
    const [isOpen, setOpen] = useState(false);
    /** Several choices are gathered here until a button below them reports them. */
    const [ticked, tick] = useChoice(selected);
    const several = isMultiSelect && Array.isArray(ticked) ? (ticked as readonly string[]) : undefined;
    const marked = selected?.length ? selected : props.defaultSelected;

    const open = () => {
      tick(selected);
      setOpen(true);
    };
    const close = () => {
      setOpen(false);
      props.onPillClick?.(false);
    };
    const press = (value: string, name: string) => {
      if (isMultiSelect) return tick(toggled(several ?? [], value, props.resetOption));
      if (value) props.onSelect?.(value, name);
      return close();
    };
    const finish = {
      disabled: isMultiSelect && !ticked?.length,
      onClick: () => {
        props.onSelect?.(ticked ?? []);
        close();
      },
    };

    return (
      <>
        {props.isPill ? (
          <Pills
            label={label}
            size="lg"
            icon={props.icon ?? 'bottom_arrow_white'}
            iconPosition="right"
            iconSize="xxxs"
            rendererNearIcon={() => (
              <Dot
                isVisible={typeof selected === 'string' && selected.trim() !== '' && !isDisabled}
                {...corner}
              />
            )}
            isDisabled={isDisabled}
            testId={props.testId}
            onClick={() => {
              props.onPillClick?.(true);
              open();
            }}
          />
        ) : (
          <DropdownField {...props} onClick={open} />
        )}
        <DropdownSheet
          {...props}
          isOpen={isOpen}
          onClose={close}
          isMarked={(value) => (several ?? [marked]).some((each) => isSame(each, value))}
          onOption={press}
        >
          {Array.isArray(children) &&
            (props.overRideChildrenOnclick
              ? childList(children).map((child) => withProps(child, finish))
              : children)}
        </DropdownSheet>
      </>
    );
  },
);

/** Look and place of the dot which shows that something is chosen. */
const corner = {
  color: 'market_down',
  width: space(1),
  height: space(1),
  top: -space(1),
  right: -space(0.5),
  bottom: '',
  left: '',
} as const;
