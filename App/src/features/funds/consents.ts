import { ipAddress } from '@/core/platform/ipAddress';
import type { AnyRecord } from '@/core/records';
import { MUTUAL_FUND_CONSENT_SUBMISSION } from '@/data/catalogue/funds';
import { Refused, refusalIn, Unconfirmed } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { knownDeviceId } from '@/data/session/deviceHeaders';

/** Something that the user has agreed to. The server makes such records, too. */
export interface Consent {
  /** The backend's number for this kind of consent. */
  consent_entity_id: number;
  additional_data: readonly Readonly<AnyRecord>[];
}

/**
 * The record of a consent to `text`, with one part for each entry. The fields of an entry say what the consent is
 * about. An undefined field removes one of the usual fields.
 */
export const consent = (
  id: number,
  text: string,
  entries: readonly Readonly<AnyRecord>[] = [{}],
): Consent => ({
  consent_entity_id: id,
  additional_data: entries.map((entry) => ({ consent_text: text, result: 'true', ...entry })),
});

const FAILED = 'Something went wrong, try again';

/**
 * Saves consents at the backend, and answers with their ids, which an order must name. On failure it rejects as `send`
 * does, but with `Refused` also when no answer came: saving a consent twice does no harm.
 */
export async function sendConsents(consents: readonly Consent[]): Promise<readonly unknown[]> {
  const timestamp = Date.now();
  const { timeZone: timezone = '' } = Intl.DateTimeFormat().resolvedOptions();
  const [ip, id] = await Promise.all([ipAddress(), knownDeviceId()]);
  const params = consents.map(({ additional_data, ...kind }) => ({
    ...kind,
    device_info: { ip, device_id: id || 'not available' },
    additional_data: additional_data.map((entry) => ({ ...entry, timestamp, timezone })),
  }));
  try {
    const ids = await send(MUTUAL_FUND_CONSENT_SUBMISSION, { params }, { tenant: 'MUTUAL_FUNDS' });
    if (Array.isArray(ids) && ids.length) return ids;
    throw refusalIn(ids) ?? new Refused(FAILED);
  } catch (error) {
    throw error instanceof Unconfirmed ? new Refused(FAILED, {}, error) : error;
  }
}
