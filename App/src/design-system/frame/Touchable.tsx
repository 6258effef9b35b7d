import { PressableView, type PressableViewProps } from './PressableView';

export interface TouchableProps extends Omit<PressableViewProps, 'onClick'> {
  onClick?: PressableViewProps['onClick'];
  /** Widens the touch area by much more than `hitSlop` usually does: for lone icons. */
  isPadding?: boolean;
}

/** Makes any content pressable; without `onClick` it is the content alone. */
export const Touchable = ({ onClick, isPadding, hitSlop, children, ...props }: TouchableProps) =>
  onClick ? (
    <PressableView {...props} onClick={onClick} hitSlop={isPadding ? 28 : hitSlop}>
      {children}
    </PressableView>
  ) : (
    children
  );
