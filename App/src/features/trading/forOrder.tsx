import type { ComponentType } from 'react';

/**
 * A screen for one order or stake. When it is opened for another one, it starts from scratch, so that it never shows
 * data of the one before.
 */
export function forOrder<P extends object>(Screen: ComponentType<{ route: { params?: P } }>) {
  return function OrderScreen({ route }: { route: { params?: P } }) {
    return <Screen key={JSON.stringify(route.params)} route={route} />;
  };
}
