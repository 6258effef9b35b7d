import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { keep } from './support';

/** Takes a picture of a page, and checks that its keypad can be reached without scrolling. */
export async function keepKeypad(page: Page, name: string) {
  const last = page.getByRole('button', { name: 'Delete' }).locator('visible=true').last();
  const { y = 0, height = 0 } = (await last.boundingBox()) ?? {};
  const end = page.viewportSize()?.height ?? 0;
  assert.ok(height > 40 && y + height <= end, `the keypad of ${name} ends at ${y + height} of ${end}`);
  await keep(page, name);
}
