import { View } from 'react-native';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { IconWithText } from '@/design-system/basics/IconWithText';
import { Text } from '@/design-system/basics/Text';
import { CollapsibleCard } from '@/design-system/cards/CollapsibleCard';
import type { IconName } from '@/design-system/theme/vocabulary';
import { runAction } from '@/sdui/kit/runAction';
import { CardHeading, IN_PROGRESS } from './CardHeading';

const needs: readonly [icon: IconName, text: string][] = [
  ['id_white', 'PAN card (required for any investments in India)'],
  ['home_white', 'Address proof (Passport, Voter ID or Aadhaar)'],
  ['timer_white', 'Takes about 3 minutes to complete'],
];

function start(label: string) {
  const { is_rekyc_enabled, additional_data } = store.getState().user.userInfo;
  const eventDetails = {
    component_name: 'KCP Manual KYC Card',
    event_name: `${label} Clicked`,
    event_properties: {
      flow: { value: 'Manual KYC' },
      activeKycFlow: { value: additional_data?.activeKycFlow },
    },
  };
  const params = { eventDetails, activeFlowType: 'Manual', is_rekyc_enabled };
  return runAction('startManualKyc', { params });
}

/** The way without an Aadhaar: the user photographs documents. */
export function ManualCard({ isInProgress }: { isInProgress: boolean }) {
  const isLoading = useStore((_, entry) => entry('manualKycStartCtaLoading') === true);
  const label = isInProgress ? 'Resume KYC' : 'Start KYC';
  return (
    <View style={{ marginBottom: 16 }}>
      <CollapsibleCard footerIndex={1} px="sm" py="sm">
        <View style={{ gap: 4 }}>
          <CardHeading title="Manual KYC" badge={isInProgress ? IN_PROGRESS : undefined} />
          <Text variant="body" color="grey01_black04">
            No Aadhaar number? Use Voter ID or Passport
          </Text>
        </View>
        <View style={{ gap: 12, paddingHorizontal: 16, paddingBottom: 16 }}>
          <Text weight={700}>Documents required</Text>
          {needs.map(([icon, text]) => (
            <IconWithText
              key={icon}
              icon={icon}
              iconPosition="left"
              iconSize="sm"
              spacingBetween="xs"
              alignItems="center"
              text={text}
              textVariant="label1"
              textAlign="left"
            />
          ))}
        </View>
        <View style={{ paddingHorizontal: 16, paddingBottom: 16 }}>
          <Button
            title={label}
            variant="secondary"
            isButtonFluid
            isLoading={isLoading}
            onClick={() => start(label)}
          />
        </View>
      </CollapsibleCard>
    </View>
  );
}
