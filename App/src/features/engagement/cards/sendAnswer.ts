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
  /** The id that is sent with an answer. */
  crypto_byte_content_id: number;
}

/** Sends the user's answer. When it has certainly not arrived, the question opens again and the user is told. */
export async function sendAnswer(byte: AskingByte, option: Option, reopen: () => void): Promise<void> {
  const optionIndex = Number(option.option_index);
  const variables = { cryptoByteContentId: Number(byte.crypto_byte_content_id), optionIndex };
  try {
    const answer = await send(CRYPTOBYTE_MUTATION, variables, { mayBeEmpty: true });
    const properties = { type: byte.byte_type, optionIndex, value: option.key };
    logRecord(readPath(answer, 'logServiceEvent'), properties);
  } catch (error) {
    // the answer may have been counted, and must not be sent twice; or the user has signed out meanwhile
    if (error instanceof Unconfirmed || isOver(error)) return;
    reopen();
    tellFailure(error);
  }
}
