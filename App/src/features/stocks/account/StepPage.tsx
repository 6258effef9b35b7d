import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useFlow } from '@/core/navigation/flow';
import { goBack, navigate } from '@/core/navigation/navigation';
import { Button } from '@/design-system/basics/Button';
import { Link } from '@/design-system/basics/Link';
import { Text } from '@/design-system/basics/Text';
import { StepsCard } from '@/design-system/cards/StepsCard';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
import type { ButtonVariant } from '@/design-system/theme/vocabulary';
import { log } from './log';
import type { StepForm } from './useAccountStep';

/** The flow that holds the three pages, and the pages that they open. */
export const FLOW = 'usStockAccount';

interface WayOn {
  title: string;
  variant?: ButtonVariant;
  press: () => unknown;
  event: string;
}

interface StepPageProps {
  form: StepForm;
  /** The title of the step, for analytics. */
  page: string;
  /** How far the user has come, in percent. */
  position: number;
  about: string;
  words: string;
  /** The title of the button that saves the answers. */
  proceed: string;
  /** Buttons that replace it when the answers can no longer be changed. */
  ways: readonly WayOn[];
  children: ReactNode;
}

export const back: WayOn = {
  title: 'Previous',
  variant: 'secondary',
  press: goBack,
  event: 'US Stocks KYC Previous Clicked',
};

/** One of the three pages on which the user answers the broker of US stocks. */
export function StepPage({ form, page, position, about, words, proceed, ways, children }: StepPageProps) {
  useFlow(FLOW);
  return (
    <FormScreen
      header={<PageHeader title="US Stocks KYC" onBack={goBack} />}
      footer={
        form.isEditable ? (
          <Button
            title={proceed}
            icon="right_arrow_black"
            iconPosition="right"
            isButtonFluid
            disabled={!form.isComplete}
            onClick={form.save}
          />
        ) : (
          <View style={{ flexDirection: 'row', gap: 8 }}>
            {ways.map(({ title, variant, press, event }) => (
              <View key={title} style={{ flex: 1 }}>
                <Button
                  title={title}
                  variant={variant}
                  isButtonFluid
                  onClick={() => {
                    log(event, { page });
                    return press();
                  }}
                />
              </View>
            ))}
          </View>
        )
      }
    >
      <View style={{ gap: 24, paddingVertical: 8 }}>
        <StepsCard position={position} childrenWidth="33%">
          <Text variant="label2" weight={700}>
            Personal Details
          </Text>
          <Text variant="label2" weight={700} textAlign="center">
            Financial Details
          </Text>
          <Text variant="label2" weight={700} textAlign="right">
            Legal Details
          </Text>
        </StepsCard>
        <View style={{ gap: 8 }}>
          <Text variant="title1" weight={800}>
            {about}
          </Text>
          <Text variant="label1" color="grey01_black04">
            {words}
          </Text>
        </View>
        {children}
        {!form.isEditable && (
          <View style={{ gap: 8 }}>
            <Text variant="label1" color="grey01_black04">
              The details are not editable. In case you need to make any changes, please contact support
            </Text>
            <Link underline="none" onClick={() => navigate('SUPPORT')}>
              NEED HELP?
            </Link>
          </View>
        )}
      </View>
    </FormScreen>
  );
}
