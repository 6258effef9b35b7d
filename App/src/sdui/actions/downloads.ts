import dayjs from 'dayjs';
import type { Action } from '@/core/layout';
import { openOutside } from '@/core/platform/browser';
import { downloadFile as download } from '@/core/platform/download';
import { handleError } from '@/core/telemetry/errors';
import { logService } from '@/core/telemetry/log';
import { authState, sameSession } from '@/data/session/session';
import { signInState } from '@/data/session/signInState';
import { showErrorToast } from '@/design-system/sheets/messages';
import { showToast } from '@/design-system/sheets/toasts';

/** A file of the server, as a layout names it. */
interface ServerFile {
  fileUrl?: string;
  fileName?: string;
  extension?: string;
  /** The analytics instance that is told about the download. */
  assetType?: string;
}

/** While the app is locked, nobody gets the files that its user has asked for: anybody may hold the phone. */
const isLocked = () => signInState(authState()) === 'locked';

/** Returns a function that tells later whether the same user still has the unlocked app in front of them. */
export function sameOwner(): () => boolean {
  const isSame = sameSession();
  return () => isSame() && !isLocked();
}

/** Saves a file under its name and the day, and tells the user how that went. */
export async function saveFile(
  address: string,
  name: string,
  extension: string | undefined,
): Promise<boolean> {
  const today = dayjs().format('DD-MM-YYYY');
  const isWanted = sameOwner();
  try {
    const file = `${name}${today}${extension ? `.${extension}` : ''}`;
    const isSaved = await download(address, file, isWanted);
    if (isSaved)
      showToast({
        type: 'positive',
        visibilityTime: 5000,
        props: { title: 'Downloaded Successfully', iconName: 'circled_check_green' },
      });
    return isSaved;
  } catch (error) {
    handleError(error);
    if (isWanted())
      showErrorToast({ type: 'error', message: error instanceof Error ? error.message : undefined });
    return false;
  }
}

/** The file extension in an address. Links to files often have a query with a signature after it. */
const extensionOf = (address: string) => /\.(\w+)(?:[?#].*)?$/.exec(address)?.[1];

/** Has the system show a file of the server. A browser may block the window: then the file is saved. */
export async function openFile(address: string, name: string, extension = extensionOf(address)) {
  if (isLocked()) return;
  if (!(await openOutside(address))) await saveFile(address, name, extension);
}

async function save({ fileUrl = '', fileName = 'invoice_', extension, assetType }: ServerFile) {
  if (await saveFile(fileUrl, fileName, extension?.replace(/\?.*/, '') ?? extensionOf(fileUrl)))
    logService({ name: 'File downloaded successfully', tenant: assetType });
}

export const handleFileDownload: Action<unknown, ServerFile> = save;

/** Downloads several files one after the other, because a phone lets the user handle each before the next. */
export const handleMultipleDownloads: Action<{ downloadObj?: readonly ServerFile[] }> = async ({
  params,
}) => {
  for (const file of params.downloadObj ?? []) await save(file);
};
