import { render, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { ActionParams, LayoutNode } from '@/core/layout';
import { setEntries } from '@/data/store/entries';
import { renderNode } from '@/sdui/core/renderNode';
import { patternLibrary } from '@/sdui/kit/patterns';
import { missingFiles } from '@/sdui/kit/registries';
import { installEngine } from '@/testing/pages';
import { Connected } from '@/testing/screen';

beforeEach(() => installEngine());

const changing = (name: string, params: ActionParams): LayoutNode => ({
  type: 'view',
  attributes: { actions: { onChange: { name, params } } },
});
const code: LayoutNode = {
  type: 'text',
  hookType: 'DYNAMIC',
  hookIdentifier: 'regex_main',
  attributes: {
    text: 'No code',
    expression: '^[A-Z]+[0-9]+$',
    stateKey: 'code',
    success: { text: 'A code' },
  },
};

test.each<[string, LayoutNode, boolean]>([
  ['a field with a pattern', changing('onInputChange', { validations: { regex: '^a' } }), true],
  ['a keypad with a pattern', changing('updateInput', { replaceRegex: '^0' }), true],
  ['a text that depends on a pattern', code, true],
  ['a field without a pattern', changing('onInputChange', { validations: { required: true } }), false],
])('whether a page waits for the library of patterns: %s', (_, node, waits) => {
  expect(missingFiles([{ type: 'view', subComponents: [node] }]).includes(patternLibrary)).toBe(waits);
});

test('a text on a page that was drawn before patterns could be tested is made up for', async () => {
  setEntries({ code: 'AB12' });
  render(renderNode(code, 'code'), { wrapper: Connected });
  expect(screen.getByText('No code')).toBeTruthy();
  expect(await screen.findByText('A code')).toBeTruthy();
});
