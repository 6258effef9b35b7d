import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { space } from '@/design-system/theme/spacing';
import { CheckBox } from './CheckBox';
import type { DropdownProps } from './Dropdown';
import { RadioInput } from './RadioInput';
import { SheetHeading } from './SheetHeading';

interface DropdownSheetProps extends DropdownProps {
  isOpen: boolean;
  onClose: () => void;
  isMarked: (value: string) => boolean;
  onOption: (value: string, label: string) => void;
  children: ReactNode;
}

export function DropdownSheet({ isOpen, onClose, isMarked, onOption, ...props }: DropdownSheetProps) {
  const { optionsTitle, isMultiSelect = false } = props;
  const clear = () => {
    props.onClear?.();
    onClose();
  };
  return (
    <BottomSheet isVisible={isOpen} onClose={onClose} accessibilityLabel={optionsTitle ?? props.label}>
      <View style={{ gap: space(6) }}>
        {!!optionsTitle && (
          <SheetHeading
            title={optionsTitle}
            onClear={props.hideClearCTA ? undefined : clear}
            isClearDisabled={props.isClearDisabled}
          />
        )}
        <View role={isMultiSelect ? 'group' : 'radiogroup'} style={{ gap: space(6) }}>
          {props.options.map(({ value, label }) => {
            const Option = isMultiSelect ? CheckBox : RadioInput;
            return (
              <Option
                key={value}
                label={label}
                isSelected={isMarked(value)}
                onClick={() => onOption(value, label)}
              />
            );
          })}
        </View>
        {props.children}
      </View>
    </BottomSheet>
  );
}
