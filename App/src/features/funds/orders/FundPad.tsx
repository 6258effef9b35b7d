import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useFlow } from '@/core/navigation/flow';
import { goBack } from '@/core/navigation/navigation';
import { Button } from '@/design-system/basics/Button';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Text } from '@/design-system/basics/Text';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
import type { IconName } from '@/design-system/theme/vocabulary';
import type { FundFacts } from './props';

interface FundPadProps {
  fund: FundFacts;
  footer: ReactNode;
  children: ReactNode;
}

/** The frame of an order form: the fund's name above the fields, and a footer that stays in sight. */
export function FundPad({ fund, footer, children }: FundPadProps) {
  useFlow('trade');
  return (
    <FormScreen header={<PageHeader title={fund.headerTitle} onBack={goBack} />} footer={footer}>
      <View style={{ gap: 24, paddingVertical: 16 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
          <View aria-hidden>
            <CoinIcon src={fund.assetLogo} alt={fund.schemeName} size="xl" />
          </View>
          <Text variant="header4" weight={700} numberOfLines={2} flexShrink={1}>
            {fund.schemeName}
          </Text>
        </View>
        {children}
      </View>
    </FormScreen>
  );
}

interface PadButtonProps {
  title: string;
  icon?: IconName;
  disabled: boolean;
  /** The progress of the work that a press has started, in percent. */
  progress: number;
  onClick: () => unknown;
}

export const PadButton = ({ progress, ...button }: PadButtonProps) => (
  <Button
    {...button}
    iconPosition={button.icon ? 'forward_leading' : undefined}
    isButtonFluid
    isHaveProgressBar
    progressBarPercentage={progress}
    progressDuration={2000}
  />
);

/** The decimals of an amount that is a multiple of the step. */
export const decimalsOf = (step: unknown) => String(step ?? '').split('.')[1]?.length ?? 0;
