import { PressableView, type PressableViewProps } from '@/design-system/frame/PressableView';
import { type Margins, marginStyle } from '@/design-system/theme/spacing';

export interface TouchableProps extends Omit<PressableViewProps, 'onClick'>, Margins {
  onClick?: PressableViewProps['onClick'];
  /** Widens the touch area by much more than `hitSlop` usually does: for lone icons. */
  isPadding?: boolean;
}

/** Makes any content pressable; without `onClick` it is the content alone. */
export function Touchable({ onClick, isPadding, hitSlop, children, style, ...props }: TouchableProps) {
  if (!onClick) return children;
  const { m, mx, my, mt, mr, mb, ml, ...view } = props;
  return (
    <PressableView
      {...view}
      onClick={onClick}
      hitSlop={isPadding ? 28 : hitSlop}
      style={[marginStyle({ m, mx, my, mt, mr, mb, ml }), style]}
    >
      {children}
    </PressableView>
  );
}
