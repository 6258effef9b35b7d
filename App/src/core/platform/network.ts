import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

/** "wifi", "cellular", "none" and so on; "unknown" in a browser. */
export const connectionType = (): Promise<string> =>
  getNetworkStateAsync().then(
    ({ type }) => type?.toLowerCase() ?? 'unknown',
    () => 'unknown',
  );

/** Reports whether the device is connected: now, and at each change. The returned function ends the watch. */
export function watchNetwork(report: (connected: boolean) => void): () => void {
  let silent = false;
  const change = addNetworkStateListener(({ isConnected }) => {
    silent = true;
    report(isConnected ?? false);
  });
  getNetworkStateAsync().then(
    ({ isConnected }) => silent || report(isConnected ?? false),
    () => {},
  );
  return () => {
    silent = true;
    change.remove();
  };
}

/** Whether the device says that it has no connection. It may be wrong. */
export const reportsLoss = (): Promise<boolean> =>
  getNetworkStateAsync().then(
    ({ isConnected }) => isConnected === false,
    () => false,
  );
