/*
 * Draws the user's contacts as cards, each with a button to invite or remind that number. The
 * contacts and the invitation lists both come from the store, so a new answer kept by
 * `inviteFriend` updates the buttons without any state here. `pillsBy` decides what a button says,
 * and a press goes back to `inviteFriend`.
 */
import { View } from 'react-native';
import { useStore } from '@/data/store/useStore';
import { Text } from '@/design-system/basics/Text';
import { InviteContactCard } from '@/design-system/cards/InviteContactCard';
import { LongList } from '@/design-system/screens/LongList';
import { space } from '@/design-system/theme/spacing';
import { NothingFound } from '@/features/shared/search/NothingFound';
import { inviteFriend, pillsBy } from './invitations';

/** The contacts that the user can invite. With `search`, only those whose name contains it. */
export function ContactList({ search }: { search?: string }) {
  const entries = useStore(({ contacts }) => contacts.contactList);
  const pillOf = pillsBy(useStore(({ contacts }) => contacts.referralContact));
  // A blank search becomes an empty string, which is falsy, so all contacts stay listed under the
  // title.
  const wanted = search?.trim().toLowerCase();
  const found = wanted
    ? entries.filter(({ displayName }) => displayName.toLowerCase().includes(wanted))
    : entries;
  if (!found.length)
    return (
      <NothingFound message={wanted ? 'No result found' : 'None of your contacts has a mobile number'} />
    );
  return (
    <View style={{ gap: space(5) }}>
      {!wanted && (
        <Text variant="title1" weight={700}>
          Invite more friends
        </Text>
      )}
      {/* in a view of its own, or the gap would also be added between the parts of the list */}
      <View>
        <LongList
          items={found}
          keyOf={({ recordID, number }) => `${recordID} ${number}`}
          gap={space(5)}
          draw={({ displayName, number }) => {
            // The label also decides the kind of message: `Remind` sends the reminder text, any
            // other label the first invitation.
            const { label, isDisabled } = pillOf(number);
            return (
              <InviteContactCard
                name={displayName}
                mobileNumber={number}
                pillLabel={label}
                isPillDisabled={isDisabled}
                onPillClick={() => inviteFriend(number, label === 'Remind')}
              />
            );
          }}
        />
      </View>
    </View>
  );
}
