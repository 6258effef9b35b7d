import { type Action, fragment } from '@/core/layout';
import { shareReferral } from './referral';
import { routes } from './routes';

const openSocialShare: Action<{ source?: string }> = ({ params: { source } }) =>
  shareReferral(source === 'WHATSAPP' ? 'whatsapp' : 'default');
const whatsappInvite = () => shareReferral('whatsapp');

export const invite = fragment({ routes, actions: { openSocialShare, whatsappInvite } });
