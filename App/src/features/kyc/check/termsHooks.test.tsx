import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { entries } from '@/data/store/entries';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { installRegistries } from '@/shell/registries';
import { Connected } from '@/testing/screen';
import { press } from '@/testing/user';

installRegistries();

const box = (consentDataId: number, isChecked: boolean): LayoutNode => ({
  type: 'checkBox',
  hookType: 'DYNAMIC',
  hookIdentifier: 'tosCheckBox',
  attributes: { consentDataId, isChecked, label: `Term ${consentDataId}` },
});
const agree: LayoutNode = {
  type: 'button',
  hookType: 'DYNAMIC',
  hookIdentifier: 'tosSubmitButton',
  attributes: {
    title: 'I agree',
    consentData: [
      { id: 1, isChecked: false, tosData: { version: 4 } },
      { id: 2, isChecked: true },
      { id: 3, isChecked: true },
    ],
  },
};
const isOn = () => !screen.getByRole('button', { name: 'I agree' }).hasAttribute('disabled');

test('the button is on while all terms are ticked, and each visit starts with the boxes as in the layout', async () => {
  for (const _ of ['first', 'second']) {
    const { unmount } = render(<LayoutNodes nodes={[box(1, true), box(2, false), box(3, true), agree]} />, {
      wrapper: Connected,
    });
    const shown = () => screen.getAllByRole('checkbox').map((each) => each.getAttribute('aria-checked'));
    expect([shown(), isOn()]).toEqual([['true', 'false', 'true'], false]);
    await press('Term 2', 'checkbox');
    expect([shown(), isOn()]).toEqual([['true', 'true', 'true'], true]);
    expect(entries().consentData).toEqual([
      { id: 1, isChecked: true, tosData: { version: 4 } },
      { id: 2, isChecked: true },
      { id: 3, isChecked: true },
    ]);
    await press('Term 1', 'checkbox');
    expect(isOn()).toBe(false);
    unmount();
  }
});
