import { button, note } from '@/core/nodes';
import { line, link, page, tile } from '../parts';

const to = (pageName: string) => ({ name: 'push', page: 'DYNAMIC', params: { pageName } }) as const;

/** Shown for a page that has no layout yet. */
export const missingPage = (name: string) =>
  page(
    'Not here yet',
    note(`The sandbox has no page "${name}" yet.`, { mb: 'lg' }),
    button('Which ones are there?', to('PAGES'), { variant: 'secondary' }),
  );

/**
 * Whether a page can be opened by its address. Those in small letters belong to queries of their own, and some of them
 * carry something out.
 */
export const hasAddress = (name: string) => /^[A-Z][A-Z\d_]+$/.test(name);

export const listOfPages = (names: readonly string[]) =>
  page(
    'Pages of the sandbox',
    tile(
      ...names
        .filter(hasAddress)
        .sort()
        .map((name) => link('read_more', name, to(name))),
    ),
  );

/** A page with all test values and their results. */
export const listOfEndings = (endings: Readonly<Record<string, string>>) =>
  page(
    'Amounts for trying',
    note('Type one of these where it fits. A number is an amount, in rupees or in coins.', { mb: 'sm' }),
    tile(...Object.entries(endings).map(([typed, end]) => line(typed, end))),
  );
