import dayjs from 'dayjs';
import type { ActionDescriptor } from '@/core/layout';
import { downloadFile as download } from '@/core/platform/download';
import { logService } from '@/core/telemetry/log';
import { showToast } from '@/design-system/sheets/toasts';

/** A file of the server, as a layout names it. */
interface ServerFile {
  fileUrl?: string;
  fileName?: string;
  extension?: string;
  /** The analytics instance that hears of it. */
  assetType?: string;
}

/** Saves a file under its name and the day, and says whether that worked. */
export async function saveFile(
  address: string,
  name: string,
  extension: string | undefined,
): Promise<boolean> {
  const today = dayjs().format('DD-MM-YYYY');
  const isSaved = await download(address, `${name}${today}${extension ? `.${extension}` : ''}`);
  showToast({
    type: isSaved ? 'positive' : 'error',
    visibilityTime: 5000,
    props: {
      title: isSaved ? 'Downloaded Successfully' : 'Download failed',
      iconName: isSaved ? 'circled_check_green' : undefined,
    },
  });
  return isSaved;
}

/** The last part of the address's path, behind its point: links to files often end in a signature. */
const extensionOf = (address: string) => /\.(\w+)(?:[?#].*)?$/.exec(address)?.[1];

export async function handleFileDownload(descriptor: ActionDescriptor) {
  const { fileUrl = '', fileName = 'invoice_', extension, assetType } = descriptor as ServerFile;
  if (await saveFile(fileUrl, fileName, extension?.replace(/\?.*/, '') ?? extensionOf(fileUrl)))
    logService({ name: 'File downloaded successfully', tenant: assetType });
}

/** One after the other: a phone offers each file before the next one. */
export async function handleMultipleDownloads({ params }: ActionDescriptor) {
  const files = params?.downloadObj;
  for (const file of Array.isArray(files) ? files : []) await handleFileDownload(file);
}
