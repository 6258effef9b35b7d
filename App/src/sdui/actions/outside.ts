import type { ActionDescriptor } from '@/core/layout';
import { openOutside } from '@/core/platform/browser';
import { logEvent } from '@/core/telemetry/log';

export async function handleExternalLink({ url, params }: ActionDescriptor) {
  logEvent(params?.eventDetails);
  await openOutside(url);
}

/** The layout gives the whole address, "tel:" included. */
export const handleCallOption = ({ params }: ActionDescriptor) => openOutside(params?.phoneNumber);
