/*
 * Draws every skeleton in a frame 760 pixels high, by asking `viewHOC` for its loading state with
 * the matching `shimmerType`.
 */
import { node } from '@/core/nodes';
import { named, names, type Samples, screen } from '@/design-system/frame/samples';
import { skeletons } from './skeletons';

/**
 * The last name is added by hand, because the table of skeletons leaves it out.
 */
const all = [...names(skeletons), 'ie_kyc_verifying_details'] as const;

export const samples: Samples = {
  title: 'Skeletons',
  about: 'Each screen in outline, in the sizes of what will stand there.',
  group: 'skeletons',
  nodes: all.map((shimmerType) =>
    named(shimmerType, screen(760, node('viewHOC', { isLoading: true, shimmerType }))),
  ),
};
