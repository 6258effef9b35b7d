import { calculatedENV } from '@/core/config/settings';
import { openSettings } from '@/core/platform/browser';
import { put } from '@/data/store/put';
import { Button } from '@/design-system/basics/Button';
import { Image } from '@/design-system/basics/Image';
import { Message } from '@/design-system/basics/Message';

interface PermissionCardProps {
  /** Whether the system no longer asks for the permission: the user can then grant it only in the settings. */
  isBlocked: boolean;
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
export function PermissionCard({ isBlocked, hasFriends, ask }: PermissionCardProps) {
  const title = isBlocked ? 'Grant Access' : 'Invite your friends';
  const start = 'Start with inviting your friends to win rewards';
  const words = isBlocked
    ? 'We need your permission to access your contacts. Please go to settings and grant permission to continue.'
    : hasFriends
      ? start
      : `You haven’t got any rewards yet. ${start}`;
  return (
    <Message
      picture={
        <Image src={`${calculatedENV('ASSET_URL')}/assets/contacts_locked.png`} width={140} height={140} />
      }
      title={title}
      words={words}
    >
      <Button title={title} isButtonFluid onClick={isBlocked ? toSettings : ask} />
    </Message>
  );
}
