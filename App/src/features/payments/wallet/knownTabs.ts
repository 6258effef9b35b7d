import { isRecord } from '@/core/records';

/** The tabs whose key is known. If there are none, the first tab is shown as the one for rupees. */
export function knownTabs<T extends { key: string }>(tabs: readonly T[], known: object) {
  const all = tabs.filter(isRecord) as readonly T[];
  const found = all.filter(({ key }) => Object.hasOwn(known, key));
  return found.length ? found : all.slice(0, 1).map((tab) => ({ ...tab, key: 'crypto' as const }));
}
