import type { ComponentType } from 'react';

/**
 * A screen for one order or stake. Whoever is led to it with another one gets another screen: nothing that is known of
 * the one before may be taken for its own.
 */
export function forOrder<P extends object>(Screen: ComponentType<{ route: { params?: P } }>) {
  return function OrderScreen({ route }: { route: { params?: P } }) {
    return <Screen key={JSON.stringify(route.params)} route={route} />;
  };
}
