import { calculatedENV } from '@/core/config/settings';
import { navigate } from '@/core/navigation/navigation';
import { Image } from '@/design-system/basics/Image';
import { closeSheet } from '@/features/shared/sheets/closeSheet';
import { closeButton, Prompt } from '@/features/shared/sheets/Prompt';
import { bankPage } from './bankPage';

function addAccount() {
  navigate(...bankPage());
  closeSheet();
}

/** The sheet that stops a user who has to add a bank account first. */
export const CompleteBankDetails = () => (
  <Prompt
    title="Account Details Needed"
    content="Please add your bank account to proceed"
    contentVariant="value3"
    picture={<Image src={`${calculatedENV('ASSET_URL')}/assets/add_bank_account.png`} width={164} />}
    buttons={[
      { ...closeButton, event: 'Add Bank Modal Close Clicked' },
      { title: 'Ok', press: addAccount, event: 'Add Bank Details Clicked' },
    ]}
  />
);
