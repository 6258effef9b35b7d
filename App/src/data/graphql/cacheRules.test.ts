import { InMemoryCache } from '@apollo/client';
import { expect, test } from 'vitest';
import { layoutListQuery } from '@/data/catalogue/layoutOperation';
import { cacheRules } from './cacheRules';

/** What the cache holds after each of the answers, which came for these variables. */
function held(
  name: string,
  answers: readonly (readonly [params: object, answer: unknown, offset?: number])[],
) {
  const cache = new InMemoryCache({ typePolicies: cacheRules });
  const query = layoutListQuery(name);
  return answers.map(([params, answer, offset]) => {
    const variables = { params, offset };
    cache.writeQuery({ query, variables, data: { [name]: answer } });
    return cache.readQuery({ query, variables })?.[name];
  });
}

test('a market list grows for each of its columns, and starts again with page 1', () => {
  const gainers = { columnName: 'gainers' };
  expect(
    held('fetchUSStockAssetData', [
      [gainers, [1], 1],
      [gainers, [2], 2],
      [{ columnName: 'losers' }, [9], 1],
      [gainers, [3], 3],
      [gainers, [1], 1],
    ]),
  ).toEqual([[1], [1, 2], [9], [1, 2, 3], [1]]);
});

test('a search answer replaces the last one, and a page of the coin list counts once', () => {
  const answer = (assetTypes: string, ...indices: number[]) => ({
    assetTypes,
    result: [],
    allCryptoData: indices.map((index) => ({ index })),
  });
  expect(
    held('getSearchedAssetsV2', [
      [{}, answer('crypto', 0, 1), 0],
      [{}, answer('crypto', 2, 3), 2],
      [{}, answer('crypto', 2, 3), 2],
      [{ userInput: 'zz' }, answer('crypto')],
      [{}, answer('crypto', 4), 4],
      [{}, answer('all', 4), 4],
    ]),
  ).toEqual([
    answer('crypto', 0, 1),
    answer('crypto', 0, 1, 2, 3),
    answer('crypto', 0, 1, 2, 3),
    answer('crypto'),
    answer('crypto', 4),
    answer('all', 4),
  ]);
});
