import type { View } from 'react-native';

export function holdPage(view: View, isHeld: () => boolean) {
  const element = view as unknown as HTMLElement;
  const hold = (event: TouchEvent) => {
    if (isHeld()) event.preventDefault();
  };
  // a passive listener, as React's are, could not keep the page still
  element.addEventListener('touchmove', hold, { passive: false });
  return () => element.removeEventListener('touchmove', hold);
}
