import { setBackgroundColorAsync } from 'expo-system-ui';

/** The colour behind the app's own views: seen while it starts, turns or shows the keyboard. */
export function setRootColour(colour: string): void {
  setBackgroundColorAsync(colour).catch(() => {});
}
