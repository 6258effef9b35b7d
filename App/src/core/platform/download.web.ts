import { isWebAddress, safeFileName } from './addresses';
import { openOutside } from './browser';

/** Nothing to do: a browser saves files where the user wants. */
export const forgetDownloads = () => {};

export async function downloadFile(address: string, name: string, isWanted: () => boolean): Promise<boolean> {
  if (!isWebAddress(address)) throw new Error('There is no file to download');
  let answer: Response;
  try {
    answer = await fetch(address);
  } catch {
    // a host that does not let scripts read its files may still show them in a window
    if (!isWanted() || (await openOutside(address))) return false;
    throw new Error('The file could not be fetched');
  }
  if (!answer.ok) throw new Error(`The file could not be fetched (${answer.status})`);
  const file = await answer.blob();
  if (!isWanted()) return false;
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = safeFileName(name);
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return true;
}
