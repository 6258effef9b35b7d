import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import type { ShareSingleOptions } from 'react-native-share';
import { LateFile } from '@/core/lateFile';
import { handleError } from '@/core/telemetry/errors';

/** The package fails to load where its native half is missing, as on an iPhone. */
const sharing = new LateFile(() => import('react-native-share'));

/** The package's own types lack the number. */
type Chat = ShareSingleOptions & { whatsAppNumber: string };

/** Milliseconds to wait for the picture. */
const PATIENCE = 5000;

async function load(address: string): Promise<string> {
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), PATIENCE);
  const options = { idempotent: true, signal: stop.signal };
  try {
    return (await File.downloadFileAsync(address, new File(Paths.cache, 'message.jpg'), options)).uri;
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Opens the WhatsApp chat with a number (digits with the country's code), in which a picture and a text are ready to be
 * sent. False: that is not possible here.
 */
export async function sendPicture(address: string, message: string, number: string): Promise<boolean> {
  if (Platform.OS !== 'android') return false;
  try {
    const { default: share, Social } = await sharing.fetch();
    // without WhatsApp, the package opens any other app, and calls that a success
    if (!(await share.isPackageInstalled('com.whatsapp')).isInstalled) return false;
    const url = await load(address);
    const chat: Chat = { social: Social.Whatsapp, url, message, whatsAppNumber: number };
    return (await share.shareSingle(chat)).success;
  } catch (error) {
    handleError(error);
    return false;
  }
}
