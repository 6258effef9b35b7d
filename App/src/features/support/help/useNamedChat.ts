import { useEffect } from 'react';
import { chat } from '@/core/platform/vendors/chat';
import { Storage } from '@/core/storage/storage';
import { handleError } from '@/core/telemetry/errors';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { CONVERSATION } from './contact';

/** Opens the chat that a push message has told of, as soon as the user has unlocked. */
export function useNamedChat() {
  const { isKilledState, isQuitState, conversationid } = useStore(({ user }) => user.salesforceChatDetails);
  useEffect(() => {
    const id = isKilledState ? Storage.getItem(CONVERSATION) : isQuitState && conversationid;
    if (!isKilledState && !isQuitState) return;
    put('user', { salesforceChatDetails: {} });
    try {
      if (id) chat.resume(id);
    } catch (error) {
      handleError(error);
    }
  }, [isKilledState, isQuitState, conversationid]);
}
