import { APP_NAME } from '@/core/config/appName';
import { calculatedENV } from '@/core/config/settings';
import { openSettings } from '@/core/platform/browser';
import { put } from '@/data/store/put';
import { Button } from '@/design-system/basics/Button';
import { Image } from '@/design-system/basics/Image';
import { Message } from '@/design-system/basics/Message';

interface PermissionCardProps {
  /** Why the app has no contacts: the answer of `askForContacts`. */
  refusal: string;
  hasFriends: boolean;
  ask: () => unknown;
}

const toSettings = () => {
  put('contacts', { requestPermissionAgain: true });
  return openSettings();
};

/**
 * Shown in place of the contacts while the app may not read them. Its button asks for the permission, or leads to the
 * system's settings.
 */
export function PermissionCard({ refusal, hasFriends, ask }: PermissionCardProps) {
  const picture = (
    <Image src={`${calculatedENV('ASSET_URL')}/assets/contacts_locked.png`} width={140} height={140} />
  );
  if (refusal === 'missing')
    return (
      <Message
        picture={picture}
        title="Invite your friends"
        words={`A browser has no contacts. Open ${APP_NAME} on your phone to invite people from yours.`}
      />
    );
  // the user can then grant the permission only in the settings
  const isBlocked = refusal === 'blocked';
  const title = isBlocked ? 'Grant Access' : 'Invite your friends';
  const start = 'Start with inviting your friends to win rewards';
  const words = isBlocked
    ? 'We need your permission to access your contacts. Please go to settings and grant permission to continue.'
    : hasFriends
      ? start
      : `You haven’t got any rewards yet. ${start}`;
  return (
    <Message picture={picture} title={title} words={words}>
      <Button title={title} isButtonFluid onClick={isBlocked ? toSettings : ask} />
    </Message>
  );
}
