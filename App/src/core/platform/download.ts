import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { handleError } from '@/core/telemetry/errors';
import { isWebAddress, safeFileName } from './addresses';

/** Fetches a file and offers it to the user, who saves or opens it. False: it did not arrive. */
export async function downloadFile(address: string, name: string): Promise<boolean> {
  if (!isWebAddress(address)) return false;
  try {
    const folder = new Directory(Paths.document, 'downloads');
    folder.create({ intermediates: true, idempotent: true });
    const file = new File(folder, safeFileName(name));
    await File.downloadFileAsync(address, file, { idempotent: true });
    await shareAsync(file.uri);
    return true;
  } catch (error) {
    handleError(error);
    return false;
  }
}
