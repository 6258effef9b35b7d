import { Children, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { riskMeters } from '@/content/animations/riskMeters';
import { own } from '@/core/records';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Lottie } from '@/design-system/basics/Lottie';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';

export interface RiskoMeterProps {
  status: keyof typeof riskMeters;
  /** The user has read both pages. */
  onClick?: (event?: unknown) => unknown;
}

const SIZE = 140;

/** How risky an asset is, explained on two pages. */
export const RiskoMeter = widget<RiskoMeterProps>(
  'RiskoMeter',
  { required: ['status', 'children'], fetched: { status: 'text' } },
  ({ status, children, onClick }) => {
    const [step, setStep] = useState(0);
    const meter = own(riskMeters, status);
    const isLast = step === 1;
    return (
      <View style={{ alignItems: 'center' }}>
        {meter && <Lottie source={meter} width={SIZE} height={SIZE} loop={false} />}
        <Animated.View key={step} entering={FadeIn.duration(500)} style={{ alignSelf: 'stretch' }}>
          <Card minHeight={170} mt="4b" mb="2b" px="xs">
            {Children.toArray(children)[step]}
          </Card>
        </Animated.View>
        {/* one button leads through both pages; on the second it gets narrower, to make room for "Back" */}
        <View style={{ flexDirection: 'row', alignSelf: 'stretch' }}>
          <Animated.View
            style={{
              width: isLast ? '50%' : '0%',
              paddingRight: isLast ? space(2) : 0,
              overflow: 'hidden',
              transitionProperty: 'width',
              transitionDuration: 250,
            }}
          >
            {isLast && <Button variant="secondary" isButtonFluid title="Back" onClick={() => setStep(0)} />}
          </Animated.View>
          <View style={{ flex: 1 }}>
            <Button
              isButtonFluid
              title={isLast ? 'I Understand' : 'Next'}
              onClick={isLast ? onClick : () => setStep(1)}
            />
          </View>
        </View>
      </View>
    );
  },
);
