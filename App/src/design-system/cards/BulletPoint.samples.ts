/*
 * Shows a full bullet point and one with nothing but a title. The component itself is handed to
 * `fromCode`, as its props are nested objects for icon and texts.
 */
import { fromCode, type Samples } from '@/design-system/frame/samples';
import { BulletPoint } from './BulletPoint';

export const samples: Samples = {
  title: 'Bullet point',
  about: 'One point of an explanation.',
  nodes: [
    fromCode(BulletPoint, {
      iconProps: { name: 'safe_shield_blue' },
      titleProps: { children: 'Your coins stay yours' },
      subTitleProps: {
        children: 'They lie in wallets that are insured, and nobody lends them out.',
        color: 'grey01_black04',
      },
    }),
    fromCode(BulletPoint, { titleProps: { children: 'No fee for deposits' } }),
  ],
};
