import { Children } from 'react';
import { View } from 'react-native';
import { widget } from '@/design-system/frame/widget';
import { radii } from '@/design-system/theme/sizes';
import { useTheme } from '@/design-system/theme/useTheme';
import { asStep } from './currentStep';

export interface IdentityVerificationStepProps {
  /** Counts from 0; the steps before it are done. */
  activeIndex: number;
}

/** One bar for each child, filled up to the active step. */
export const IdentityVerificationStep = widget<IdentityVerificationStepProps>(
  'IdentityVerificationStep',
  { required: ['children', 'activeIndex'], fetched: { activeIndex: 'number' } },
  ({ children, activeIndex }) => {
    const { card } = useTheme();
    return (
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {Children.map(children, (child, i) => (
          <View {...asStep(i === activeIndex)} style={{ flex: 1, gap: 8 }}>
            <View
              style={{
                height: 4,
                borderRadius: radii.xxs,
                backgroundColor: i <= activeIndex ? card.green10 : card.black02,
              }}
            />
            {child}
          </View>
        ))}
      </View>
    );
  },
);
