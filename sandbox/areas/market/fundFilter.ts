import { type ActionRequest, type TypedNode, withAttributes } from '@/core/layout';
import { backArrow, box, node, text } from '@/core/nodes';
import { choice, pills, section } from '../../parts';

const EDITED = 'mfFilterSelectedCategory';

/** Lays the option over what is chosen in the other groups. */
const choose = (key: string, option: string): ActionRequest => ({
  name: 'onComponentClick',
  params: { value: { [EDITED]: { [key]: [option] } } },
});

/** One option of a group at a time. */
const group = (title: string, key: string, options: readonly string[]) =>
  section(
    title,
    pills(...options.map((option) => choice(`${EDITED}.${key}.0`, option, option, choose(key, option)))),
  );

const named = (componentIdentifier: string, part: TypedNode): TypedNode => ({ ...part, componentIdentifier });
/** The app knows by its key what it does. */
const known = (key: string, title: string, variant: 'primary' | 'ghost') =>
  withAttributes(node('button', { title, variant, isButtonFluid: true }), { key }) as TypedNode;

/** By what the funds of the market can be told apart. */
export const fundFilter = {
  components: [
    box(
      { flexDirection: 'row', alignItems: 'center', gap: 12, px: 'sm', pt: 'lg', pb: 'sm' },
      named('backIcon', backArrow),
      box({ flex: 1 }, text('Filters', { variant: 'title1', weight: 700, renderAs: 'h1' })),
      named('clearFilter', node('pills', { label: 'Clear', variant: 'quaternary' })),
    ),
    box(
      { px: 'sm', pt: 'sm' },
      group('Risk', 'risk', ['Low', 'Moderate', 'High']),
      group('Rating', 'rating', ['5 stars', '4 stars', '3 stars']),
      group('Smallest plan', 'sip', ['₹100', '₹500', '₹1,000']),
    ),
    named(
      'mfFilterButtonContainer_main',
      box({ gap: 4 }, known('apply', 'Apply', 'primary'), known('cancel', 'Cancel', 'ghost')),
    ),
  ],
};
