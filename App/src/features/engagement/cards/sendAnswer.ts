import { readPath } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { logRecord } from '@/core/telemetry/log';
import { CRYPTOBYTE_MUTATION } from '@/data/catalogue/engagement';
import { Unconfirmed } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { tellFailure } from '@/sdui/kit/tellFailure';
import type { CryptoByte } from './bytes';
import type { Option } from './useQuestion';

/** A quiz or a poll of the feed. */
export interface AskingByte extends CryptoByte {
  /** Under which answers are sent. */
  crypto_byte_content_id: number;
}

/** Sends the user's answer. One that has surely not arrived opens the question again, and the user is told. */
export async function sendAnswer(byte: AskingByte, option: Option, reopen: () => void): Promise<void> {
  const optionIndex = option.option_index;
  const variables = { cryptoByteContentId: byte.crypto_byte_content_id, optionIndex };
  try {
    const answer = await send(CRYPTOBYTE_MUTATION, variables, { mayBeEmpty: true });
    const properties = { type: byte.byte_type, optionIndex, value: option.key };
    logRecord(readPath(answer, 'logServiceEvent'), properties);
  } catch (error) {
    // it may have been counted, and must not be counted twice; the next user has answers of their own
    if (error instanceof Unconfirmed || isOver(error)) return;
    reopen();
    tellFailure(error);
  }
}
