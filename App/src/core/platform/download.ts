import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { isWebAddress, safeFileName } from './addresses';

const folder = () => new Directory(Paths.cache, 'downloads');

/** For sign-out: nothing of the last user's stays on the phone, but the copies that they have kept. */
export function forgetDownloads() {
  if (folder().exists) folder().delete();
}

/**
 * Fetches a file and offers it to the user, who saves or opens it. False where the system shows it instead, and
 * nobody knows whether it came, and where `isWanted` says no by the time it is here. Throws when it cannot be fetched.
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
  await shareAsync(file.uri);
  return true;
}
