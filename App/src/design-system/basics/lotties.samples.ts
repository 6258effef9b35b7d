/*
 * Shows the named animations in the two ways they are reached. Those with a registered name are
 * built as layout nodes, while LoaderLottie and GenericLottie have no such name and are therefore
 * rendered from code. The remote sample builds its address from the settings, so it depends on the
 * environment that the app runs in.
 */
import { success } from '@/content/animations/outcomes';
import { calculatedENV } from '@/core/config/settings';
import { node } from '@/core/nodes';
import { fromCode, named, row, type Samples, screen } from '@/design-system/frame/samples';
import { GenericLottie, LoaderLottie } from './lotties';

/**
 * `dynamicLottie` takes the name of an animation and `rnLottie` takes the animation itself in
 * `lottieParams`; the two names lead to different components.
 */
export const samples: Samples = {
  title: 'Named animations',
  about: 'Animations of the app, by the names that layouts use.',
  nodes: [
    named('Identity checks', row(node('cryptoKYCLottie'), node('usKYCLottie'), node('mfKYCLottie'))),
    named('Buttons', node('buttonLottie'), node('buttonLottie', { size: 'lg', width: 232, height: 50 })),
    named('Staking', node('stakingOnboardLottie', { width: 300, height: 208, loop: true })),
    named(
      'By name',
      row(
        ...(['pennyDrop', 'inNewAppBanner', 'inNewAppBanner2'] as const).map((sourceName) =>
          node('dynamicLottie', { sourceName, width: 160, height: 160 }),
        ),
      ),
    ),
    named(
      'From an address',
      node('lottieRemoteComponent', { sourceName: `${calculatedENV('ASSET_URL')}/assets/pulse.json` }),
    ),
    named('Waiting', fromCode(LoaderLottie, {})),
    named(
      'Done, or not',
      row(
        fromCode(GenericLottie, { sourceName: 'success' }),
        fromCode(GenericLottie, { sourceName: 'failed' }),
      ),
    ),
    named(
      'Over a page',
      screen(
        200,
        node('rnLottie', {
          lottieParams: { source: success, autoPlay: true, resizeMode: 'contain' },
          lottieStyles: { width: '100%', height: '100%' },
        }),
      ),
    ),
  ],
};
