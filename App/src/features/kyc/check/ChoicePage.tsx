import { useEffect } from 'react';
import { goBack } from '@/core/navigation/navigation';
import { logEvent } from '@/core/telemetry/log';
import { useStore } from '@/data/store/useStore';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { Text } from '@/design-system/basics/Text';
import { KYCInfoCard } from '@/design-system/cards/KYCInfoCard';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { isUserKnown } from '@/features/shared/user/userData';
import { ExpressCard } from './ExpressCard';
import { useCheckFlow } from './flow';
import { ManualCard } from './ManualCard';
import { StatusPage } from './StatusPage';
import { useFlowInProgress } from './useFlowInProgress';

/** Lets the user choose how to prove their identity. Once they have done that, it shows what else is missing. */
export function ChoicePage() {
  const needsCheck = useStore((state) => {
    const { is_kyc_complete, is_rekyc_enabled } = state.user.userInfo;
    return isUserKnown(state) && (!is_kyc_complete || is_rekyc_enabled);
  });
  return needsCheck ? <Choice /> : <StatusPage route={{}} />;
}

function Choice() {
  useCheckFlow();
  useEffect(() => {
    const event_properties = { tenant: { value: 'crypto' }, assetClass: { value: 'Crypto' } };
    logEvent({ screen_name: 'KYC Choice Screen', event_name: 'Shown', event_properties });
  }, []);
  const flow = useFlowInProgress();
  return (
    <ScreenBody stickyHeaderIndex={1} horizontalPadding="sm" bottomPadding="lg">
      <PageHeader title="Start Your KYC Now" onBack={goBack} />
      <Text color="grey01_black04" mb="sm">
        Select your preferred KYC Process
      </Text>
      <ExpressCard isInProgress={flow === 'Express'} />
      <ManualCard isInProgress={flow === 'Manual'} />
      <KYCInfoCard>
        <IconWithText
          icon="shield_blue"
          iconPosition="left"
          iconSize="sm"
          spacingBetween="xs"
          alignItems="center"
          text="Your Aadhaar number will be masked as per government guidelines"
          textVariant="label1"
          textAlign="left"
        />
      </KYCInfoCard>
    </ScreenBody>
  );
}
