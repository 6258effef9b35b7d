import { useState } from 'react';
import { View } from 'react-native';
import { APP_NAME } from '@/core/config/appName';
import { leaveFlow } from '@/core/navigation/flow';
import { Hr } from '@/design-system/basics/Hr';
import { Text } from '@/design-system/basics/Text';
import { CheckBox } from '@/design-system/fields/CheckBox';
import { TextInput } from '@/design-system/fields/TextInput';
import { Flaw, PillEntry, TextEntry } from './entries';
import { legal } from './legal';
import { log } from './log';
import { openDisclosures, openPolicies, openTerms } from './papers';
import { SignatureSheet } from './SignatureSheet';
import { back, FLOW, StepPage } from './StepPage';
import { useAccountStep } from './useAccountStep';

const YES_OR_NO = ['Yes', 'No'];

const CONSENT = `By checking this, I have read & understood and agree to the <a href='terms'>Terms and Conditions</a> of ${APP_NAME} for buying US Stocks, the <a href='disclosures'>Disclosures</a> of our US Broker & our <a href='policies'>Partner's Policies.</a>`;
const papers: Readonly<Record<string, () => void>> = {
  terms: openTerms,
  disclosures: openDisclosures,
  policies: openPolicies,
};

/** The third step: the questions that US law requires. The signature then submits all answers. */
export function LegalDetails() {
  const [isSigning, setSigning] = useState(false);
  const form = useAccountStep(legal, () => setSigning(true));
  const { politicalExposed, director, termsOfUse } = form.answers;
  const agree = (status: boolean) => {
    log('KYC Legal T&C Clicked', { status });
    form.enter({ termsOfUse: status });
  };
  return (
    <>
      <StepPage
        form={form}
        page={legal.title}
        position={100}
        about="What is Legal details?"
        words="The US broker of our partner needs these details to create your brokerage account in the United States of America. The US government requires them for compliance."
        proceed="Proceed"
        ways={[back, { title: 'Close', press: () => leaveFlow(FLOW), event: 'US Stocks KYC Close Clicked' }]}
      >
        <PillEntry
          form={form}
          field="politicalExposed"
          question="Are you a Politically Exposed Person?"
          options={YES_OR_NO}
          columns={2}
          read={(politicalExposed) => ({ politicalExposed, politicallyExposedNames: '' })}
        />
        {politicalExposed === 'Yes' && (
          <TextEntry
            form={form}
            field="politicallyExposedNames"
            title="Name of the official"
            placeholder="Please enter the name of the official"
          />
        )}
        <PillEntry
          form={form}
          field="director"
          question="Are you a Director/Officer of a Public Company?"
          options={YES_OR_NO}
          columns={2}
          read={(director) => ({ director, directorOf: '' })}
        />
        {director === 'Yes' && (
          <TextEntry
            form={form}
            field="directorOf"
            title="Name of the company"
            placeholder="Please enter the name of your company"
          />
        )}
        <PillEntry
          form={form}
          field="firm"
          question="Is your Employer a brokerage firm?"
          options={YES_OR_NO}
          columns={2}
        />
        <Text variant="label1" color="grey01_black04">
          If it is, you and the US broker are obliged to notify your employer in writing that you intend to
          open a trading account.
        </Text>
        <View>
          <CheckBox
            label={CONSENT}
            labelVariant="label1"
            labelLinkColor="blue01"
            hasLinks
            isSelected={termsOfUse}
            onClick={form.isEditable ? agree : undefined}
            onLinkClick={(address) => papers[address]?.()}
          />
          <Flaw form={form} field="termsOfUse" />
        </View>
        {!form.isEditable && (
          <>
            <Hr color="black01" />
            <TextInput size="sm" title="Signature" value={form.answers.signedBy} isDisabled />
          </>
        )}
      </StepPage>
      <SignatureSheet isOpen={isSigning} onClose={() => setSigning(false)} />
    </>
  );
}
