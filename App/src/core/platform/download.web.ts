import { isWebAddress, safeFileName } from './addresses';
import { openOutside } from './browser';

export async function downloadFile(address: string, name: string): Promise<boolean> {
  if (!isWebAddress(address)) throw new Error('There is no file to download');
  let answer: Response;
  try {
    answer = await fetch(address);
  } catch {
    // a host that keeps its files from scripts still shows them
    if (await openOutside(address)) return false;
    throw new Error('The file could not be fetched');
  }
  if (!answer.ok) throw new Error(`The file could not be fetched (${answer.status})`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await answer.blob());
  link.download = safeFileName(name);
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return true;
}
