/*
 * Runs performArrayCRUD on a list nested in an entry and compares the whole state afterwards, so a
 * stray write to another entry fails too. Each row gives a title, the parameters and the expected
 * list.
 */
import { expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { performArrayCRUD } from './lists';

const [asha, ravi] = [{ name: 'Asha' }, { name: 'Ravi' }];

test.each([
  [
    'adds',
    { action: 'CREATE', objectIdentifiers: { name: 'name_main', share: 'share' } },
    [asha, ravi, { name: 'Mira', share: 40 }],
  ],
  ['removes', { action: 'DELETE', idx: 0 }, [ravi]],
  ['removes the one that an entry tells', { action: 'DELETE', idx: '$form.chosen' }, [asha]],
  ['removes nothing past the end', { action: 'DELETE', idx: 9 }, [asha, ravi]],
  ['removes nothing for a text', { action: 'DELETE', idx: '0' }, [asha, ravi]],
  [
    'changes each',
    { action: 'MODIFY', idx: 'share', targetKey: 'share' },
    [
      { ...asha, share: 60 },
      { ...ravi, share: 40 },
    ],
  ],
  ['leaves the list alone for what it does not know', { action: 'SORT' }, [asha, ravi]],
  ['and for what every object knows', { action: 'constructor' }, [asha, ravi]],
])('%s', (_, params, list) => {
  // Values come both bare and wrapped in a record with `value`, and reading must unwrap the
  // latter. For MODIFY, element 0 reads 'share-0_main' and gets 60, element 1 reads 'share-1_main'
  // and gets 40.
  const state = {
    form: { nominees: [asha, ravi], chosen: 1 },
    name_main: { value: 'Mira', error: '' },
    share: 40,
    'share-0_main': { value: 60 },
    'share-1_main': 40,
  };
  onlyEntries(state);
  performArrayCRUD({ params: { stateIdentifier: 'form.nominees', ...params } });
  expect(entries()).toEqual({ ...state, form: { nominees: list, chosen: 1 } });
});
