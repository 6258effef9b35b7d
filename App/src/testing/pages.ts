import { ApolloProvider } from '@apollo/client/react';
import { NavigationContext } from '@react-navigation/native';
import { act } from '@testing-library/react';
import type { ReactNode } from 'react';
import { vi } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { client } from '@/data/graphql/client';
import { store } from '@/data/store/store';
import { foundation } from '@/design-system/foundation/fragment';
import { actions } from '@/sdui/actions/fragment';
import { install } from '@/sdui/core/registries';
import { expressions } from '@/sdui/expressions/fragment';
import { engineWidgets } from '@/sdui/widgets/fragment';

/** Everything that the engine brings by itself. */
export const installEngine = () => install([actions, engineWidgets, expressions, foundation]);

export const text = (words: string): LayoutNode => ({
  type: 'text',
  uid: words,
  attributes: { text: words },
});

export const stateNode = (attributes: object): LayoutNode => ({
  type: 'reduxInitialState',
  attributes: attributes as LayoutNode['attributes'],
});

/** A backend whose answers the test gives, whenever it likes. */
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

const live = new LiveState(store);

/** A screen that another one may cover. */
export function screenForTest() {
  const watchers = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener(_: string, changed: () => void) {
      watchers.add(changed);
      return () => watchers.delete(changed);
    },
  };
  return {
    wrapper: ({ children }: { children: ReactNode }) => (
      <NavigationContext value={navigation as never}>
        <LiveContext value={live}>
          <ApolloProvider client={client}>{children}</ApolloProvider>
        </LiveContext>
      </NavigationContext>
    ),
    cover(isCovered: boolean) {
      isFocused = !isCovered;
      act(() => {
        for (const changed of watchers) changed();
      });
    },
  };
}
