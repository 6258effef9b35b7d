/**
 * A browser also counts the steps that a user makes inside a frame, even when the frame is gone: one step back from a
 * web page would still end on the address of that page. From now on the app goes through its own addresses only.
 */
export function keepOwnHistory() {
  const { navigation } = globalThis;
  // older browsers have no way to tell whose steps they are
  if (!navigation || Object.hasOwn(history, 'go')) return;
  history.go = (steps = 0) => {
    const entry = navigation.entries()[(navigation.currentEntry?.index ?? 0) + steps];
    if (!steps || !entry) return History.prototype.go.call(history, steps);
    const { committed, finished } = navigation.traverseTo(entry.key);
    // both fail when the user has gone elsewhere meanwhile
    void Promise.allSettled([committed, finished]);
  };
}
