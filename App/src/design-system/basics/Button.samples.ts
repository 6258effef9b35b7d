/*
 * Builds the button samples: each look beside its disabled form, then sizes, icon positions and
 * states of work. The helpers below turn short attribute lists into nodes, and the samples put
 * these into rows or equal columns under a caption. The looks come from buttonLooks, so a look
 * added there appears here without a change.
 */
import type { AttributesOf, TypedNode } from '@/core/layout';
import { box, node } from '@/core/nodes';
import { named, names, press, row, type Samples } from '@/design-system/frame/samples';
import { buttonLooks } from '@/design-system/theme/looks';

/**
 * The attributes are spread last, so a sample can replace the default press action.
 */
const button = (attributes: AttributesOf<'button'>) => node('button', { actions: press, ...attributes });
/**
 * A flex of 1 gives the columns equal shares of the row, whatever the length of their labels.
 */
const columns = (...nodes: TypedNode[]) =>
  box({ flexDirection: 'row', gap: 12 }, ...nodes.map((column) => box({ flex: 1 }, column)));
const small = { size: 'small', iconSize: 'xs' } as const;

/**
 * Of the two loading buttons, only the one with disableOnLoading looks disabled, yet neither takes
 * a press. The one with a strip takes none either, because its progress is 60 and not 0.
 */
export const samples: Samples = {
  title: 'Button',
  about: 'Starts one piece of work. A second press counts only when the first one has ended.',
  group: 'controls',
  nodes: [
    ...names(buttonLooks).map((variant) =>
      named(
        variant,
        columns(
          button({ variant, title: 'Invest', isButtonFluid: true, size: 'medium' }),
          button({ variant, title: 'Disabled', isButtonFluid: true, size: 'medium', disabled: true }),
        ),
      ),
    ),
    named(
      'Large at the end of a page, medium in cards, small in rows',
      row(
        button({ title: 'Large' }),
        button({ title: 'Medium', size: 'medium' }),
        button({ title: 'Small', size: 'small' }),
      ),
    ),
    named(
      'An icon leads, follows or ends the label',
      row(
        button({ ...small, title: 'Share', icon: 'share_black' }),
        button({ ...small, title: 'Next', icon: 'right_arrow_black', iconPosition: 'right' }),
        button({ ...small, icon: 'search_black', accessibilityLabel: 'Search' }),
      ),
      button({
        title: 'Continue',
        icon: 'right_arrow_black',
        iconPosition: 'forward_leading',
        isButtonFluid: true,
      }),
      button({ title: 'A label that is much too long for the width of a small phone', isButtonFluid: true }),
    ),
    named(
      'At work it keeps its size',
      columns(
        button({ title: 'Loading', isLoading: true, isButtonFluid: true }),
        button({ title: 'Loading', isLoading: true, disableOnLoading: true, isButtonFluid: true }),
      ),
      button({
        title: 'Placing your order',
        isButtonFluid: true,
        isHaveProgressBar: true,
        progressBarPercentage: 60,
      }),
    ),
  ],
};
