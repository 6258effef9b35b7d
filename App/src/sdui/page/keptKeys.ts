import { useEffect } from 'react';
import { currentRoute } from '@/core/navigation/navigation';

/** Only these: a key that presses a button must not press one that nobody has seen yet. */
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
        // whoever has gone back typed it for another screen
        if (currentRoute()?.key !== here) return;
        for (const key of kept) page.body.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
      });
    };
  }, []);
}
