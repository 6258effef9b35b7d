import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { isWebAddress, safeFileName } from './addresses';

/**
 * Fetches a file and offers it to the user, who saves or opens it. False where the system shows it instead, and
 * nobody knows whether it came. Throws when it cannot be fetched.
 */
export async function downloadFile(address: string, name: string): Promise<boolean> {
  if (!isWebAddress(address)) throw new Error('There is no file to download');
  // the user keeps the copy that the system offers; this one goes when the phone needs the room
  const folder = new Directory(Paths.cache, 'downloads');
  folder.create({ intermediates: true, idempotent: true });
  const file = new File(folder, safeFileName(name));
  await File.downloadFileAsync(address, file, { idempotent: true });
  await shareAsync(file.uri);
  return true;
}
