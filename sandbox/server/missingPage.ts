import { button, note } from '@/core/nodes';
import { link, page, tile } from '../parts';

const to = (pageName: string) => ({ name: 'push', page: 'DYNAMIC', params: { pageName } }) as const;

/** Stands in for a page that nobody has laid out yet. */
export const missingPage = (name: string) =>
  page(
    'Not here yet',
    note(`The sandbox has no page "${name}" yet.`, { mb: 'lg' }),
    button('Which ones are there?', to('PAGES'), { variant: 'secondary' }),
  );

/** Those with an address of their own. */
export const listOfPages = (names: readonly string[]) =>
  page(
    'Pages of the sandbox',
    tile(
      ...names
        .filter((name) => /^[A-Z][A-Z\d_]+$/.test(name))
        .sort()
        .map((name) => link('read_more', name, to(name))),
    ),
  );
