import { handleError } from '@/core/telemetry/errors';
import { isWebAddress, safeFileName } from './addresses';
import { openOutside } from './browser';

export async function downloadFile(address: string, name: string): Promise<boolean> {
  if (!isWebAddress(address)) return false;
  let answer: Response;
  try {
    answer = await fetch(address);
  } catch {
    // a host that keeps its files from scripts still shows them
    return openOutside(address);
  }
  try {
    if (!answer.ok) throw new Error(`download refused with ${answer.status}`);
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await answer.blob());
    link.download = safeFileName(name);
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
    return true;
  } catch (error) {
    handleError(error);
    return false;
  }
}
