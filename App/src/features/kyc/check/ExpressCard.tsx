import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { logService } from '@/core/telemetry/log';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Hr } from '@/design-system/basics/Hr';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';
import { inOrder } from '@/design-system/frame/inOrder';
import { CardHeading, IN_PROGRESS } from './CardHeading';
import { startKyc } from './start';
import { useExpressTexts } from './useFlowInProgress';

const DESCRIPTION = 'You must have a valid Aadhaar number linked to your mobile number';
const START = 'Enter Aadhaar';
const RESUME = 'Resume KYC';

function start(label = START) {
  const { kyc, user } = store.getState();
  const isBegun = kyc.kycProgressStatus.express_kyc_status !== 'NOT_STARTED';
  logService({ name: `${isBegun ? RESUME : label} Clicked`, allProperties: { flow: 'Express KYC' } });
  return startKyc('Express', user.userInfo.is_rekyc_enabled);
}

/** The quick way: the user shares the Aadhaar. */
export function ExpressCard({ isInProgress }: { isInProgress: boolean }) {
  const { expressConfig, digioDesc, digioCTA } = useExpressTexts();
  const isLoading = useStore((_, entry) => entry('expressKycStartCtaLoading') === true);
  return (
    <Card color="black01" radius="lg" p="sm" gap={12} mb="sm">
      <CardHeading
        title="Express KYC"
        badge={isInProgress ? IN_PROGRESS : { variant: 'popular', label: 'Recommended' }}
      />
      {Array.isArray(expressConfig) ? (
        inOrder(expressConfig, (point) => <Text variant="body">{`⬤  ${point}`}</Text>)
      ) : (
        <Text variant="body">{digioDesc || DESCRIPTION}</Text>
      )}
      <Hr color="black02" />
      <IconWithText
        icon="timer_white"
        iconPosition="left"
        iconSize="sm"
        spacingBetween="xs"
        alignItems="center"
        text="Takes less than a minute to complete"
        textVariant="label1"
      />
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
        <View style={{ flex: 1 }}>
          <Button
            title={isInProgress ? RESUME : START}
            isButtonFluid
            isLoading={isLoading}
            onClick={() => start(digioCTA)}
          />
        </View>
        <Image
          src={`${calculatedENV('ASSET_URL')}/assets/digilocker.png`}
          alt="DigiLocker"
          width={82}
          height={40}
          resizeMode="contain"
        />
      </View>
    </Card>
  );
}
