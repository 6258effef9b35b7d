import { closeSheet } from '@/features/shared/sheets/closeSheet';
import { FloatingIdentity } from '@/features/shared/sheets/FloatingIdentity';
import { closeButton, Prompt } from '@/features/shared/sheets/Prompt';
import { runAction } from '@/sdui/kit/runAction';

/** The answer names the page where the user goes on with the identity check. */
function continueKyc() {
  closeSheet();
  const entries = ['lmUserInfo', 'isBankAccountVerified', 'kycProgressStatus', 'userInfo', 'xpData'];
  const identifiers = Object.fromEntries(entries.map((name) => [name, name]));
  return runAction('callAPI', {
    params: { queries: [{ name: 'handleCryptoKycNavigationV3', type: 'query', variables: { identifiers } }] },
  });
}

/** Stands in the way of whoever wants to trade and has not shown who they are. */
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
