import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { Platform, Share } from 'react-native';
import { isWebAddress, safeFileName } from './addresses';

/** Opens the system's window for a file. Expo 57 does not find the app on an iPhone whose windows are scenes. */
const offer = (uri: string) => (Platform.OS === 'ios' ? Share.share({ url: uri }) : shareAsync(uri));

const folder = () => new Directory(Paths.cache, 'downloads');

/** For sign-out: removes the user's files from the phone. Copies that they have saved themselves stay. */
export function forgetDownloads() {
  if (folder().exists) folder().delete();
}

/**
 * Fetches a file and offers it to the user, who saves or opens it. False when `isWanted` says no by the time the file
 * is here, or when a browser can only show the file in a window, which does not tell whether it came. Throws when the
 * file cannot be fetched.
 */
export async function downloadFile(address: string, name: string, isWanted: () => boolean): Promise<boolean> {
  if (!isWebAddress(address)) throw new Error('There is no file to download');
  // the user keeps the copy that the system offers; this one goes when the phone needs the room
  const downloads = folder();
  downloads.create({ intermediates: true, idempotent: true });
  const file = new File(downloads, safeFileName(name));
  await File.downloadFileAsync(address, file, { idempotent: true });
  if (!isWanted()) {
    file.delete();
    return false;
  }
  await offer(file.uri);
  return true;
}
