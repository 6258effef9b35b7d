import type { Action } from '@/core/layout';
import { openOutside } from '@/core/platform/browser';

export const handleExternalLink: Action<unknown, { url?: string }> = ({ url }) => openOutside(url);

/** The layout gives the whole address, "tel:" included. */
export const handleCallOption: Action<{ phoneNumber?: string }> = ({ params }) =>
  openOutside(params.phoneNumber);
