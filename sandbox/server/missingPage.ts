import { button, note } from '@/core/nodes';
import { line, link, page, tile } from '../parts';

const to = (pageName: string) => ({ name: 'push', page: 'DYNAMIC', params: { pageName } }) as const;

/** Stands in for a page that nobody has laid out yet. */
export const missingPage = (name: string) =>
  page(
    'Not here yet',
    note(`The sandbox has no page "${name}" yet.`, { mb: 'lg' }),
    button('Which ones are there?', to('PAGES'), { variant: 'secondary' }),
  );

/** All others belong to queries of their own, some of which carry something out: no address may lead there. */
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

/** What can be typed, and how that ends. */
export const listOfEndings = (endings: Readonly<Record<string, string>>) =>
  page(
    'Amounts for trying',
    note('Type one of these where it fits. A number is an amount, in rupees or in coins.', { mb: 'sm' }),
    tile(...Object.entries(endings).map(([typed, end]) => line(typed, end))),
  );
