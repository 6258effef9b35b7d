import { useEffect } from 'react';
import { currentRoute } from '@/core/navigation/navigation';

/** The only keys that are kept: a key that presses a button must not press one that the user has not seen yet. */
const KEPT = /^(\d|Backspace)$/;

/** In a browser, hands what is typed while a screen is on its way to the keypad that comes with it. */
export function useKeptKeys() {
  useEffect(() => {
    const page = globalThis.document;
    if (!page) return undefined;
    const here = currentRoute()?.key;
    const kept: string[] = [];
    const keep = ({ key }: KeyboardEvent) => void (KEPT.test(key) && kept.push(key));
    page.addEventListener('keydown', keep, true);
    return () => {
      page.removeEventListener('keydown', keep, true);
      setTimeout(() => {
        // a user who has gone back typed them for the screen that they left
        if (currentRoute()?.key !== here) return;
        for (const key of kept) page.body.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
      });
    };
  }, []);
}
