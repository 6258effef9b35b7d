import { act } from '@testing-library/react';
import { vi } from 'vitest';
import type { Fragment, LayoutNode } from '@/core/layout';
import { client } from '@/data/graphql/client';
import { basics } from '@/design-system/basics/fragment';
import { actions } from '@/sdui/actions/fragment';
import { sduiFields } from '@/sdui/fields/fragment';
import { hooks } from '@/sdui/hooks/fragment';
import { install } from '@/sdui/kit/registries';
import { widgets } from '@/sdui/widgets/fragment';

/** Installs all parts of the engine, and what else a test needs. */
export const installEngine = (...more: Fragment[]) =>
  install([actions, widgets, sduiFields, basics, hooks, ...more]);

export const stateNode = (attributes: object): LayoutNode => ({
  type: 'reduxInitialState',
  attributes: attributes as LayoutNode['attributes'],
});

/** A backend whose answers come when the test sends them. */
export function backend() {
  const asked: { variables: Record<string, unknown>; answer: (page: unknown) => void; fail: () => void }[] =
    [];
  vi.spyOn(client, 'query').mockImplementation(
    ({ variables }) =>
      new Promise((resolve, reject) => {
        asked.push({
          variables: variables as Record<string, unknown>,
          answer: (page) => resolve({ data: { page } } as never),
          fail: () => reject(new Error('no connection')),
        });
      }),
  );
  return {
    asked,
    /** Answers the newest request. */
    answer: (page: unknown) => act(async () => asked.at(-1)?.answer(page)),
    fail: () => act(async () => asked.at(-1)?.fail()),
  };
}
