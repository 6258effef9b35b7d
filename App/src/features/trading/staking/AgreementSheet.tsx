/*
 * Shows a bottom sheet that stands between the user and staking. The store decides both whether it
 * is open and what it holds: the terms for a user whose KYC is complete, otherwise the request to
 * complete it. Agreeing closes the sheet and records the consent in the store and on the device.
 */
import { View } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import { type AnyRecord, isRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { logService } from '@/core/telemetry/log';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { Button } from '@/design-system/basics/Button';
import { IdentityPicture } from '@/design-system/basics/IdentityPicture';
import { Link } from '@/design-system/basics/Link';
import { Message } from '@/design-system/basics/Message';
import { Text } from '@/design-system/basics/Text';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { runAction } from '@/sdui/kit/runAction';

/** The key under which the device remembers that the user has agreed. */
export const AGREED = 'stakingAgreement';

/**
 * The same field name has two meanings: under localState it says that the sheet is open, under
 * user that the terms are accepted.
 */
export const closeAgreement = () => put('localState', { stakingAgreement: false });

/** Marks the place of the link in a text. */
const LINK = '<link>';

function agree() {
  closeAgreement();
  put('user', { stakingAgreement: true });
  Storage.setItem(AGREED, true);
  logService({ name: 'Earn Agree Clicked' });
}

function Terms({ title, description, viewUrl }: Readonly<Record<string, string>>) {
  // "Accept the <link> first" gives "Accept the " and " first", with the link between them.
  // Without a marker the link follows the whole text.
  const [before = '', after = ''] = (description ?? '').split(LINK);
  const showTerms = () => {
    // The sheet is closed before the page opens, and reading the terms does not count as agreeing.
    closeAgreement();
    navigate('GENERIC_WEBVIEW', {
      webURL: viewUrl ?? '',
      disablePointerEvents: false,
      articleTitle: 'Terms and Conditions',
    });
  };
  return (
    <View style={{ gap: 16 }}>
      <Text variant="header3" weight={800}>
        {title ?? ''}
      </Text>
      <Text variant="body" color="grey01_black04">
        {before}
        <Link color="blue01" onClick={showTerms}>
          Terms & Conditions
        </Link>
        {after}
      </Text>
      <Button title="I Agree" isButtonFluid onClick={agree} />
    </View>
  );
}

const Identity = ({ title = '', description = '' }: Readonly<Record<string, string>>) => (
  <Message picture={<IdentityPicture />} title={title} words={description}>
    <Button title="Complete KYC" isButtonFluid onClick={() => runAction('handleKycNavigation')} />
  </Message>
);

/**
 * Drops whatever is not a string, and turns a missing or malformed group into an empty record, so
 * the sheet falls back to empty texts.
 */
const textsIn = (texts: unknown): Readonly<Record<string, string>> =>
  Object.fromEntries(
    Object.entries(isRecord(texts) ? texts : {}).filter(
      (entry): entry is [string, string] => typeof entry[1] === 'string',
    ),
  );

/** What the user has to accept, or to prove, before their coins may earn. */
export function AgreementSheet({ texts }: { texts: AnyRecord }) {
  const isOpen = useStore(({ localState }) => localState.stakingAgreement);
  // A status that is missing or not exactly true counts as unverified.
  const isVerified = useStore(({ user }) => user.userInfo.is_kyc_complete === true);
  return (
    <BottomSheet isVisible={isOpen} onClose={closeAgreement}>
      {isVerified ? <Terms {...textsIn(texts.tnc)} /> : <Identity {...textsIn(texts.kyc)} />}
    </BottomSheet>
  );
}
