import { Share } from 'react-native';
import { copyText } from './clipboard';

/** "copied": nothing here can share, so the text lies on the clipboard, and the user should be told. */
export type ShareResult = 'shared' | 'dismissed' | 'copied' | 'failed';

/** Opens the system's share sheet with a text, links and all. */
export async function shareText(message: string): Promise<ShareResult> {
  try {
    // a browser answers nothing
    const answer = (await Share.share({ message })) as { action: string } | undefined;
    return answer?.action === Share.dismissedAction ? 'dismissed' : 'shared';
  } catch (error) {
    if ((error as Error).name === 'AbortError') return 'dismissed';
    return (await copyText(message)) ? 'copied' : 'failed';
  }
}

/** For `openOutside`, which says whether WhatsApp is there. `number`: digits with the country's code. */
export const whatsAppLink = (message: string, number?: string): string =>
  `whatsapp://send?text=${encodeURIComponent(message)}${number ? `&phone=${encodeURIComponent(number)}` : ''}`;
