import type { ReactNode } from 'react';
import { View } from 'react-native';
import { goBack } from '@/core/navigation/navigation';
import { Pills } from '@/design-system/basics/Pills';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';

interface SearchFrameProps {
  field: ReactNode;
  onCancel?: () => void;
  children: ReactNode;
}

/** The frame of a search page: the field with a "Cancel" button beside it, and the content below. */
export function SearchFrame({ field, onCancel, children }: SearchFrameProps) {
  const { screen } = useTheme();
  const leave = () => {
    onCancel?.();
    goBack();
  };
  return (
    <View style={{ flex: 1, backgroundColor: screen.black01 }}>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          paddingVertical: 8,
          paddingLeft: space(4),
          gap: 4,
        }}
      >
        <View style={{ flex: 1 }}>{field}</View>
        <Pills label="Cancel" variant="ghost" onClick={leave} />
      </View>
      {children}
    </View>
  );
}
