import { type Action, fragment } from '@/core/layout';
import { openOutside } from '@/core/platform/browser';
import { follow, openLink } from './openLink';
import { pageOf } from './target';

interface LinkRequest {
  link?: string;
  /** Without it, the link itself decides. */
  linkType?: 'WEBVIEW' | 'EXTERNAL' | 'EXTERNAL_LINK';
  /** The page takes no touches. */
  isPointer?: boolean;
}

const checkExternalNotificationLink: Action<LinkRequest, LinkRequest> = async ({ params, ...own }) => {
  const { link, linkType, isPointer } = { ...own, ...params };
  if (!link) return;
  if (linkType?.startsWith('EXTERNAL')) await openOutside(link);
  else if (linkType === 'WEBVIEW') follow(pageOf(link, isPointer));
  else await openLink(link, follow);
};

export const links = fragment({ actions: { checkExternalNotificationLink } });
