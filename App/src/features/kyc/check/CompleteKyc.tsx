import { closeSheet } from '@/features/shared/sheets/closeSheet';
import { FloatingIdentity } from '@/features/shared/sheets/FloatingIdentity';
import { closeButton, Prompt } from '@/features/shared/sheets/Prompt';
import { runAction } from '@/sdui/kit/runAction';

/** Asks the backend on which page the user continues the identity check, and opens it. */
function continueKyc() {
  closeSheet();
  const entries = ['lmUserInfo', 'isBankAccountVerified', 'kycProgressStatus', 'userInfo', 'xpData'];
  const identifiers = Object.fromEntries(entries.map((name) => [name, name]));
  return runAction('callAPI', {
    params: { queries: [{ name: 'handleCryptoKycNavigationV3', type: 'query', variables: { identifiers } }] },
  });
}

/** The sheet that stops a user who has to complete the identity check first. */
export const CompleteKyc = () => (
  <Prompt
    title="Forgetting Something?"
    content="You need to complete your KYC to proceed"
    contentVariant="value3"
    picture={<FloatingIdentity />}
    buttons={[
      { ...closeButton, event: 'KYC Modal Close Clicked' },
      { title: 'Ok', press: continueKyc },
    ]}
  />
);
