/*
 * Shows the invitation counters and the contacts once two separate loads have answered: the
 * invitations from the backend and the address book from the phone. Both loads write to the store
 * and the components read from there, while `useAnswer` supplies the state of each load and its
 * retry. A refused permission is not a failed load, so it puts a `PermissionCard` where the list
 * would be, whereas a failure replaces the content with a retry.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useForeground } from '@/core/react/focus';
import { useAnswer } from '@/core/react/useAnswer';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { Text } from '@/design-system/basics/Text';
import { KYCInfoCard } from '@/design-system/cards/KYCInfoCard';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { ContactList } from './ContactList';
import { loadContacts } from './contacts';
import { InviteHeader, isSearched } from './InviteHeader';
import { invitesLeft, loadInvitations } from './invitations';
import { PermissionCard } from './PermissionCard';

function Counters() {
  const referrals = useStore(({ contacts }) => contacts.referralContact);
  // The order here is the order on screen. With 8 allowed referrals and 5 done, the last counter
  // reads 3.
  const counters = {
    'Friends joined': referrals.contacts_joined,
    'Friends Invited': referrals.all_contacts_invited,
    'Invites left': invitesLeft(referrals),
  };
  return (
    <KYCInfoCard addDivider borderColor="black03">
      {Object.entries(counters).map(([label, count]) => (
        <View key={label} style={{ alignItems: 'center', gap: 4 }}>
          <Text variant="header3" weight={800}>
            {String(count)}
          </Text>
          <Text variant="label2" color="grey01_black04" textAlign="center">
            {label}
          </Text>
        </View>
      ))}
    </KYCInfoCard>
  );
}

/** Asks for the contacts again when the user comes back from the system's settings. */
function useAskedAgain(ask: () => unknown) {
  const isForeground = useForeground();
  // An effect event sees the latest `ask` without being a dependency, so the effect follows
  // changes of the foreground and not every render.
  const comeBack = useEffectEvent(() => {
    if (!store.getState().contacts.requestPermissionAgain) return;
    // Cleared before asking, so that one trip to the settings leads to one request and later
    // returns ask nothing.
    put('contacts', { requestPermissionAgain: false });
    void ask();
  });
  useEffect(() => {
    if (isForeground) comeBack();
  }, [isForeground]);
}

/** The page where the user invites people from the phone's address book, and reminds those already invited. */
export function InviteContact() {
  const invitations = useAnswer('invitations', loadInvitations, { repeats: true });
  // this may ask for a permission, so only the user repeats it
  const contacts = useAnswer('contacts', loadContacts);
  useAskedAgain(contacts.retry);
  const refusal = useStore(({ contacts }) => contacts.permissionErrCode);
  const hasFriends = useStore(({ contacts }) => contacts.referralContact.contacts_joined > 0);
  const [search, setSearch] = useState<string>();

  const failed = [invitations, contacts].filter(({ hasFailed }) => hasFailed);
  const isThere = invitations.isCurrent && contacts.isCurrent;
  // One failure is enough to leave the placeholder: the retry appears even while the other load is
  // still running.
  if (!failed.length && !isThere) return <ScreenBody isLoading shimmerType="invite_contact" />;

  // Repeats only what failed, so a failed backend call does not ask for the contacts permission
  // again.
  const retry = () => Promise.all(failed.map((each) => each.retry()));
  const isList = !failed.length && !refusal;
  return (
    <ScreenBody stickyHeaderIndex={1} horizontalPadding="sm" topPadding="sm" bottomPadding="xl">
      <InviteHeader isList={isList} search={search} onSearch={setSearch} />
      {failed.length ? (
        <LayoutNodes nodes={[tryAgain(retry)]} />
      ) : isSearched(search) ? (
        <ContactList search={search} />
      ) : (
        <View style={{ gap: 32 }}>
          <Counters />
          {refusal ? (
            <PermissionCard refusal={refusal} hasFriends={hasFriends} ask={contacts.retry} />
          ) : (
            <ContactList />
          )}
        </View>
      )}
    </ScreenBody>
  );
}
