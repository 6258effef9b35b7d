import { View } from 'react-native';
import { Pills } from '@/design-system/basics/Pills';
import { widget } from '@/design-system/frame/widget';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import { SheetHeading } from './SheetHeading';

export interface TransactionFilterPillProps {
  title?: string;
  /** How many filters are on: the pill says so. */
  count?: number;
  isVisible?: boolean;
  /** Asks the owner to open or to close the sheet. */
  onClick?: (isOpen: boolean) => unknown;
  onClear?: () => unknown;
  titleAccessLabel?: string;
  clearAccessLabel?: string;
}

/** A pill, and the sheet of filters that belongs to it. */
export const TransactionFilterPill = widget<TransactionFilterPillProps>(
  'TransactionFilterPill',
  {},
  ({ title, count = 0, isVisible = false, onClick, onClear, children, ...props }) => {
    const { purple01 } = useTheme().card;
    const label = title && count > 0 ? `${title} · ${count}` : title;
    const clear = () => {
      onClick?.(false);
      onClear?.();
    };
    return (
      <>
        <Pills
          testId="transactionFilterPill-pill-label"
          label={label}
          accessibilityLabel={label ?? 'Filter'}
          size="xl"
          icon="bottom_triangle_arrow_white"
          iconSize="xxxxs"
          // its text is white in both themes, as the purple is the same
          variant="octonary"
          pillBgColor={{ dark: purple01, light: purple01 }}
          borderRadius="xxl"
          onClick={() => onClick?.(true)}
        />
        <BottomSheet isVisible={isVisible} onClose={() => onClick?.(false)} accessibilityLabel={title}>
          <View style={{ gap: space(6) }}>
            <SheetHeading
              title={title}
              titleAccessLabel={props.titleAccessLabel}
              onClear={onClear && clear}
              clearAccessLabel={props.clearAccessLabel}
            />
            {children}
          </View>
        </BottomSheet>
      </>
    );
  },
);
