import { useEffect } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { goBack, navigate } from '@/core/navigation/navigation';
import { useAnswer } from '@/core/react/useAnswer';
import { TextInput } from '@/design-system/fields/TextInput';
import { useTheme } from '@/design-system/theme/useTheme';
import { loadUsStockAccount } from '@/features/shared/user/usStockAccount';
import { sanitisePincode } from '@/sdui/fields/validators';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { ListEntry, PillEntry, TextEntry } from './entries';
import { log } from './log';
import { citiesOf, personal, stateNames } from './personal';
import { StepPage } from './StepPage';
import { useAccountStep } from './useAccountStep';

const next = () => navigate('FINANCIALDETAILS');

/** Who the user is, and where they live. The steps that follow rely on what is loaded here. */
export function PersonalDetails() {
  const account = useAnswer('account', loadUsStockAccount, { repeats: true });
  useEffect(() => log('US Stock KYC initiated'), []);
  const { screen, text } = useTheme();
  if (account.hasFailed) return <LoadFailed onRetry={account.retry} onBack={goBack} />;
  if (account.isCurrent) return <PersonalForm />;
  return (
    <View aria-busy style={{ flex: 1, justifyContent: 'center', backgroundColor: screen.black01 }}>
      <ActivityIndicator size="large" color={text.white} />
    </View>
  );
}

function PersonalForm() {
  const form = useAccountStep(personal, next);
  const { state, city } = form.answers;
  return (
    <StepPage
      form={form}
      page={personal.title}
      position={33}
      about="Why do we need this?"
      words="We require your personal details to create your investment account in the United States of America. Please ensure that all the details are accurate as per your government issued ID proof."
      proceed="Proceed to Financial details"
      ways={[{ title: 'Next', press: next, event: 'KYC Next Clicked' }]}
    >
      <PillEntry
        form={form}
        field="gender"
        question="What is your Gender?"
        options={['Male', 'Female']}
        columns={2}
      />
      <PillEntry
        form={form}
        field="maritalStatus"
        question="What is your marital status?"
        options={['Single', 'Married', 'Other']}
        columns={3}
      />
      <TextEntry form={form} field="address1" title="Address Line 1" placeholder="Flat no, Building name" />
      <TextEntry form={form} field="address2" title="Address Line 2" placeholder="Street, locality" />
      <TextEntry
        form={form}
        field="postalCode"
        title="Postal Code"
        placeholder="Enter your postal code"
        inputType="digits"
        format={sanitisePincode}
      />
      <TextInput size="sm" title="Country" value="India" isDisabled />
      <ListEntry
        form={form}
        field="state"
        title="State"
        prompt="Select Your State"
        heading="Select Your State"
        options={stateNames}
        read={(chosen) => ({ state: chosen, city: chosen === state ? city : '' })}
      />
      <ListEntry
        form={form}
        field="city"
        title="City"
        prompt="Select Your City"
        heading="Select Your City"
        options={citiesOf(state)}
        isDisabled={!state}
      />
    </StepPage>
  );
}
