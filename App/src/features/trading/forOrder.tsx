import type { ComponentType } from 'react';
import type { Routes, ScreenProps } from '@/core/navigation/routes';

/**
 * A screen for one order or stake. When it is opened for another one, it starts from scratch, so that it never shows
 * data of the one before. It also starts from scratch when it calls `setParams`, which empties its form.
 */
export function forOrder<N extends keyof Routes>(Screen: ComponentType<ScreenProps<N>>) {
  return function OrderScreen({ route }: ScreenProps<N>) {
    return <Screen key={JSON.stringify(route.params)} route={route} />;
  };
}
