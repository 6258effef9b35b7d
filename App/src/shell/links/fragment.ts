import { type ActionDescriptor, type EventDetails, fragment } from '@/core/layout';
import { openOutside } from '@/core/platform/browser';
import { logEvent } from '@/core/telemetry/log';
import { openLink, openWebPage } from './openLink';

interface LinkRequest {
  eventDetails?: EventDetails;
  link?: string;
  /** Without one, the link itself tells. */
  linkType?: 'WEBVIEW' | 'EXTERNAL' | 'EXTERNAL_LINK';
  /** The page takes no touches. */
  isPointer?: boolean;
}

async function checkExternalNotificationLink(descriptor: ActionDescriptor) {
  const { link, linkType, isPointer, eventDetails } = (descriptor.params ?? descriptor) as LinkRequest;
  logEvent(eventDetails);
  if (!link) return;
  if (linkType?.startsWith('EXTERNAL')) await openOutside(link);
  else if (linkType === 'WEBVIEW') openWebPage(link, isPointer);
  else await openLink(link);
}

export const links = fragment({ actions: { checkExternalNotificationLink } });
