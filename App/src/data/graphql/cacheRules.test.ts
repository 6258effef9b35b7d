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

const cards = (...ids: string[]) => ids.map((componentIdentifier) => ({ componentIdentifier }));
const [first, second] = [cards('a', 'b'), cards('c')];
const headed = [...cards('x', 'y'), { type: 'cardContainer' }];
/** The parameters with which the app asks for a further page, whatever those of the first page were. */
const more = { isFetchMore: true, fetchAfter: 5, transactionType: ['withdrawals', 'deposits'] };

test.each(['getWalletHistory', 'getUSStockTransactionHistory'])('%s grows by further pages only', (name) => {
  const both = [...first, ...second];
  const all = [...both, ...cards('d')];
  expect(
    held(name, [
      [{}, first],
      [more, second],
      [more, second],
      [more, cards('c', 'd')],
      [more, headed],
      [more, cards('noTransaction_main')],
      [{ asset: 'USST' }, first],
      [{}, cards('noTransaction_main')],
    ]),
  ).toEqual([first, both, both, all, all, all, first, cards('noTransaction_main')]);
});

test('each list of payments keeps its own rows', () => {
  const name = 'getTransactionHistory';
  const cache = new InMemoryCache({ typePolicies: cacheRules });
  const query = layoutListQuery(name);
  const lists = [{}, { asset: 'USST' }, { transactionType: ['deposits'] }, { filter: 'deposits' }];
  for (const [i, params] of lists.entries())
    cache.writeQuery({ query, variables: { params }, data: { [name]: cards(`${i}`) } });
  expect(lists.map((params) => cache.readQuery({ query, variables: { params } })?.[name])).toEqual(
    lists.map((_, i) => cards(`${i}`)),
  );
});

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
