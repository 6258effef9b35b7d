import type { ReactNode } from 'react';
import { ActivityIndicator, View, type ViewStyle } from 'react-native';
import { space } from '@/design-system/theme/spacing';

interface ControlContentProps {
  icon?: ReactNode;
  label?: ReactNode;
  /** Puts the icon after the label. */
  isReversed?: boolean;
  gap: number;
  lineHeight: number;
  justifyContent?: ViewStyle['justifyContent'];
  isLoading: boolean;
  /** The colour of a spinner, drawn while loading. */
  spinner?: string;
}

/** Icon and label of a control. Both keep their place while it loads, so that the control keeps its size. */
export const ControlContent = ({
  icon,
  label,
  lineHeight,
  isLoading,
  spinner,
  ...props
}: ControlContentProps) => (
  <>
    <View
      style={{
        flexDirection: props.isReversed ? 'row-reverse' : 'row',
        alignItems: 'center',
        justifyContent: props.justifyContent ?? 'center',
        gap: props.gap,
        minHeight: lineHeight,
        opacity: isLoading ? 0 : 1,
      }}
    >
      {!!icon && (
        // a control with an icon is as high as one without
        <View style={{ flexDirection: 'row', alignItems: 'center', marginVertical: -space(1) }}>{icon}</View>
      )}
      {label}
    </View>
    {isLoading && spinner && (
      <ActivityIndicator
        size="small"
        color={spinner}
        style={{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }}
      />
    )}
  </>
);
